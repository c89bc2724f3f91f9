/** Which approved credit somebody can still use. */
export const PreapprovalType = { preapproval: 'preapproval', zuveri: 'zuveri' } as const
export type PreapprovalType = keyof typeof PreapprovalType
