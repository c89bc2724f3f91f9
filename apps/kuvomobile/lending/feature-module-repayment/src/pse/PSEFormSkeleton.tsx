export { RepaymentSkeleton as PSEFormSkeleton } from '../entry/RepaymentSkeleton'
