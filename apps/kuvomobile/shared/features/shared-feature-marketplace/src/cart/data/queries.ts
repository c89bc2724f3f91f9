export {
  GetClientCartDocument as GET_CLIENT_CART,
  GetGuestCartDocument as GET_GUEST_CART,
} from '@kuvo/shared-bff-util-documents'
