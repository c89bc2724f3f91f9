import type { CupoLook } from './CupoCard'

/** How both generations show a credit line that can't be used, or hardly. */
export const looks = {
  LowAvailableCupo: {
    form: 'active',
    label: 'big-cupo.labels.available',
    hasInfo: true,
    band: 'information',
    message: 'big-cupo.available.less-than-minimum-message',
  },
  FrozenByDelinquency: {
    form: 'greyed',
    label: 'big-cupo.labels.frozen',
    hasInfo: true,
    band: 'warning',
    message: 'big-cupo.frozen.by-delinquency-message',
  },
  FrozenByECM: {
    form: 'greyed',
    label: 'big-cupo.labels.frozen',
    hasInfo: true,
    band: 'warning',
    message: 'big-cupo.frozen.by-ecm-message',
  },
  FrozenByDruoProcessing: {
    form: 'greyed',
    label: 'big-cupo.labels.frozen',
    hasInfo: true,
    band: 'warning',
    message: 'big-cupo.frozen.by-druo-process',
  },
  NotAssigned: {
    form: 'status',
    label: 'big-cupo.labels.not-assigned-yet',
    band: 'information',
    message: 'big-cupo.not-assigned.cupo-not-assigned-yet-message',
  },
  CanceledPerUserRequest: {
    form: 'greyed',
    label: 'big-cupo.labels.disabled',
    hasInfo: true,
    band: 'warning',
    message: 'big-cupo.canceled.per-user-request-message',
  },
  CanceledByDelinquency: {
    form: 'status',
    label: 'big-cupo.labels.frozen',
    band: 'warning',
    message: 'big-cupo.canceled.by-ecm-message',
  },
} satisfies Record<string, CupoLook>

/** What the second generation words or draws anew, and the two ends that only it knows. */
export const looksV2 = {
  ...looks,
  FrozenByDelinquency: {
    form: 'greyed',
    label: 'big-cupo-v2.frozen.labels.available',
    used: 'big-cupo-v2.frozen.labels.used',
    isUsedWeak: true,
    band: 'warning',
    message: 'big-cupo-v2.frozen.labels.message',
  },
  CanceledPerUserRequest: { ...looks.CanceledPerUserRequest, hasInfo: false, isUsedWeak: true },
  CanceledByEcm: {
    form: 'status',
    label: 'big-cupo.labels.canceled',
    band: 'information',
    message: 'big-cupo.canceled.final-cancelation-message',
  },
  CanceledAllLoansCanceled: {
    form: 'status',
    label: 'big-cupo.labels.all-loans-canceled',
    band: 'information',
    message: 'big-cupo.canceled.all-loans-canceled-message',
  },
} satisfies Record<string, CupoLook>
