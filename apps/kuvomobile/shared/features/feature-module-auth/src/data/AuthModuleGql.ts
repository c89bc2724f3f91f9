import { GetAuthenticatedClientDocument, gql } from '@kuvo/shared-bff-util-documents'

export const AuthModuleGql = {
  GET_ACTIVE_SECURE_DEVICE_DETAIL_QUERY: gql(`
  query GetActiveSecureDeviceDetail {
    getSecureDevice {
      appVersion
      deviceId
      deviceModel
      deviceName
      enrolledAt
      identityVerificationId
      installedAt
      lastUpdateType
      osVersion
      platform
      status
    }
  }
`),
  GET_SECURE_DEVICE_IDV_TYPE_QUERY: gql(`
  query GetSecureDeviceIdvType {
    getUserIdvOptions {
      idvType
    }
  }
`),
  GET_CLIENT_QUERY: gql(`
  query getClient {
    getClient {
      firstName
      fullName
      id
      isActive
      phoneNumber
      email
      document {
        number
        type
      }
      marketingPreferences {
        optStatus
      }
    }
  }
`),
  GET_PREAPPROVAL_QUERY: gql(`
  query getPreapprovalInfo {
    getPreapproval {
      firstName
      fullName
    }
  }
`),
  GET_LEAD_QUERY: gql(`
  query GetLead {
    me {
      email
      firstLastName
      firstName
      id
      middleNames
      phoneNumber
      secondLastName
      document {
        nationalIdNumber
        nationalIdType
      }
    }
  }
`),
  GET_PREAPPROVAL_INITIAL_INFO_QUERY: gql(`
  query getPreapprovalInitialInfoWithMarketplace {
    getPreapproval {
      firstName
      fullName
      amount
      expirationDate
      used
      isCreditLine
      productV2
    }
  }
`),
  // The credit line is read anew after a payment, with the same document.
  GET_CLIENT_INITIAL_INFO: GetAuthenticatedClientDocument,
  GET_CLIENT_INFO: gql(`
  query GetClientBaseInfo {
    getClientInfo {
      id
      firstName
      fullName
      isActive
      phoneNumber
      email
      document {
        number
        type
      }
      marketingPreferences {
        optStatus
      }
      communications {
        cupoCommunication {
          communicationId
          actionType
        }
      }
    }
  }
`),
  GET_ELIGIBILITY_CONFIG_QUERY: gql(`
  query getEligibilityConfig {
    getClient {
      eligibilityConfig {
        zuveriPreapproval {
          zuveri
          preApprovalZuveriSegment
          showDefaultZuveriRcBanner
        }
      }
    }
  }
`),
  GET_USER_ENROLLED_DEVICE_QUERY: gql(`
  query GetUserEnrolledDevice {
    getUserEnrolledDevice
  }
`),
  GET_USER_SECURE_DEVICE_QUERY: gql(`
  query GetUserSecureDevice {
    getUserSecureDevice {
      deviceId
      deviceName
      platform
      status
    }
  }
`),
  IS_DEVICE_ENROLLED_FOR_CURRENT_USER_QUERY: gql(`
  query IsDeviceEnrolledForCurrentUser($deviceId: ID!) {
    isDeviceEnrolledForCurrentUser(deviceId: $deviceId)
  }
`),
  CREATE_USER_SECURE_DEVICE_MUTATION: gql(`
  mutation CreateUserSecureDevice($createUserSecureDeviceInput: CreateUserSecureDeviceInput!) {
    createUserSecureDevice(createUserSecureDeviceInput: $createUserSecureDeviceInput) {
      received
    }
  }
`),
  SEND_PASSWORD_RESET_WHATSAPP_MUTATION: gql(`
  mutation SendPasswordResetWhatsapp($input: ResetPasswordInput!) {
    resetPassword(input: $input) {
      initiated
    }
  }
`),
  REGISTER_SECURE_DEVICE_MUTATION: gql(`
  mutation RegisterSecureDevice($registerSecureDeviceInput: RegisterSecureDeviceInput!) {
    registerSecureDevice(registerSecureDeviceInput: $registerSecureDeviceInput) {
      deviceId
      status
      isEnrolled
      userId
    }
  }
`),
  UPDATE_ENROLLED_DEVICE_MUTATION: gql(`
  mutation UpdateSecureDeviceEnrollment($updateSecureDeviceEnrollmentInput: UpdateSecureDeviceEnrollmentInput!) {
    updateSecureDeviceEnrollmentV2(updateSecureDeviceEnrollmentInput: $updateSecureDeviceEnrollmentInput) {
      deviceId
      userId
      isEnrolled
    }
  }
`),
  CREATE_SESSION_MUTATION: gql(`
  mutation CreateSession($createSessionInput: CreateSessionInput!) {
    createSession(createSessionInput: $createSessionInput) {
      success
    }
  }
`),
}
