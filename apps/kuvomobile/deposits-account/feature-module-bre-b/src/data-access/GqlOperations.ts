import {
  AddBreBKeyDocument,
  BlockBreBKeyDocument,
  DeleteBreBKeyDocument,
  GetAccountBreBKeysDocument,
} from '@kuvo/shared-bff-util-documents'

export const GqlOperations = {
  mutation: {
    ADD_BRE_B_KEY_MUTATION: AddBreBKeyDocument,
    BLOCK_BRE_B_KEY_MUTATION: BlockBreBKeyDocument,
    DELETE_BRE_B_KEY_MUTATION: DeleteBreBKeyDocument,
  },
  query: { GET_ACCOUNT_BRE_B_KEYS_QUERY: GetAccountBreBKeysDocument },
}
