// What the app and this backend have agreed on. These values open nothing but the sandbox;
// the app keeps its own copy with its environment settings.
export const settings = {
  gatewayHash: '5a4db0c5a4db0c5a4db0c5a4db0c5a4db0c5a4db0c5a4db0c5a4db0c00000001',
  userInformationKey: 'c2FuZGJveC1rZXktc2FuZGJveC1rZXktc2FuZGJveCE=',
  loginClientId: 'sandboxLoginClient00000000000001',
}
