import { renderScreen } from '@kuvo/render-screen'
import { OrchestratorNavigationContext } from '@kuvo/shared-feature-orchestrator-flow'
import { screen } from '@testing-library/react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { CashAdvanceAmountLoanSelectionStage } from './CashAdvanceAmountLoanSelectionStage'

const journey = {
  closeRequested: false,
  confirmFlowExit() {},
  cancelFlowExit() {},
  isFullScreen: true,
  currentStepPayload: {},
}

test.each([
  ['in the middle', undefined, 350_000],
  ['at what was chosen before', 450_000, 450_000],
  ['within limits that have changed since', 900_000, 600_000],
])('the slider begins %s', async (_, selectedAmount, amount) => {
  const payload = { cashAdvanceLimits: { minAmount: 50_000, maxAmount: 600_000 }, showBrebMethod: true, selectedAmount }
  const Stage = () => (
    <OrchestratorNavigationContext value={journey}>
      <CashAdvanceAmountLoanSelectionStage payload={payload} processId="a1" token="" />
    </OrchestratorNavigationContext>
  )
  await renderScreen(Stage, { Wrapper: GestureHandlerRootView })
  expect(await screen.findByRole('slider')).toHaveAccessibilityValue({ now: amount })
})
