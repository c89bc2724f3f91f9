import { AmplitudePropsConfigurator } from './AmplitudePropsConfigurator'
import { ampli } from './ampli'
import type { Properties } from './client/types'

export async function AmplitudeInitializer(
  environment: { isDev: boolean; AMPLITUDE_API_KEY: string },
  appVersion: string,
  deviceId: string,
  userProperties?: Properties,
): Promise<void> {
  await ampli.load({
    environment: environment.isDev ? 'development' : 'production',
    client: { apiKey: environment.AMPLITUDE_API_KEY, configuration: { appVersion, deviceId } },
  }).promise
  AmplitudePropsConfigurator().initialize(userProperties)
}
