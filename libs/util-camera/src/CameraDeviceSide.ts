/** Which of the phone's cameras. */
export const CameraDeviceSide = { FRONT: 'front', BACK: 'back' } as const
export type CameraDeviceSide = (typeof CameraDeviceSide)[keyof typeof CameraDeviceSide]
