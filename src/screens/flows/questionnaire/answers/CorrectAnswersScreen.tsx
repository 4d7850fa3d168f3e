/*
 * Thanks the client for confirming their answers and saves them when Continue is pressed.
 */
import { Header, Outcome } from '@/components'
import type { ScreenProps } from '@/services'
import { Button, Footer, Icon, Layout } from '@/ui'
import { useCorrectAnswersScreen } from './useCorrectAnswersScreen'

export const CorrectAnswersScreen = ({ route }: ScreenProps<'CorrectAnswersScreen'>) => {
  // Cancel appears only after a failed save, so that a client whose answers can't be saved isn't
  // held here. Continue stays and serves as the retry.
  const { isIO, hasFailed, handleContinue, handleCancel } = useCorrectAnswersScreen(route.params)
  return (
    <Layout safeTop={!hasFailed}>
      {hasFailed && <Header rightPartText="Cancel" onRightPartClick={handleCancel} />}
      <Outcome
        icon={<Icon size={48} source="attentionGreen" />}
        title="Thank you for completing your Brimvale MOT"
        text="You can always retake the assessment from the Profile section"
      />
      <Footer type="paper">
        <Button title="Continue" block loading={isIO} disabled={isIO} onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
