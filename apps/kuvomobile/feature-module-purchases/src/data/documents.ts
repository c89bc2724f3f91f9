import { gql } from '@kuvo/shared-bff-util-documents'

export const GET_PURCHASES_QUERY = gql(`
  query GetClientPurchases {
    getClientPurchases {
      purchases {
        ...PurchaseFields
      }
    }
  }
`)

export const GET_PURCHASE_QUERY = gql(`
  query GetClientPurchase($getClientPurchaseInput: GetClientPurchaseInput!) {
    getClientPurchase(getClientPurchaseInput: $getClientPurchaseInput) {
      purchase {
        ...PurchaseFields
      }
    }
  }
`)

export const GET_PURCHASE_WITH_CHAT_ID_QUERY = gql(`
  query GetClientPurchaseWithChatId($getClientPurchaseInput: GetClientPurchaseInput!) {
    getClientPurchase(getClientPurchaseInput: $getClientPurchaseInput) {
      purchase {
        ...PurchaseFields
        chatId
      }
    }
  }
`)

export const GET_CONVERSATION_QUERY = gql(`
  query GetConversation($input: GetConversationInput!) {
    getConversation(input: $input) {
      message {
        role
        rows {
          type
          content
        }
      }
    }
  }
`)

export const INITIATE_CHAT_MUTATION = gql(`
  mutation InitiateChat($input: InitiateChatInput!) {
    initiateChat(input: $input) {
      chatId
    }
  }
`)

export const SEND_MESSAGE_MUTATION = gql(`
  mutation SendMessage($input: SendMessageInput!) {
    sendMessage(input: $input) {
      role
      rows {
        type
        content
      }
    }
  }
`)
