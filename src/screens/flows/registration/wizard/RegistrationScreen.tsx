/*
 * Draws the registration: a header, and below it either the progress and the pager or, when no
 * step applies, a notice that points to the website. The pager knows its pages by name alone, and
 * Page finds the component that belongs to a name. What the header, the pages and the pager report
 * goes to the handlers of useRegistration, which decide what is shown next.
 */
import { Header, Outcome } from '@/components'
import { Layout, Pager, Progress } from '@/ui'
import { useRegistration } from './useRegistration'
import { registrationSteps } from './useRegistrationSteps'

interface PageProps {
  name: string
  onSubmit: (name: string) => unknown
  onReport: (name: string, isValid: boolean) => void
  onEdit: (name: string) => void
}

/**
 * Binds the name into each callback, so a step needn't know its own. The wizard needs it to ignore
 * a submit or an edit from a page that isn't on show.
 */
const Page = ({ name, onSubmit, onReport, onEdit }: PageProps) => {
  const step = registrationSteps.find((each) => each.name === name)
  if (!step) return null
  return (
    <step.component
      onSubmit={() => onSubmit(name)}
      onValidationStatusChange={(isValid) => onReport(name, isValid)}
      onEdit={() => onEdit(name)}
    />
  )
}

export const RegistrationScreen = () => {
  const {
    isEmptySteps,
    isFirstPage,
    stepLabel,
    completion,
    initialOffset,
    paging,
    handleNext,
    handleBack,
    handleCancel,
    handleStepValidationStatusChange,
    handleEdit,
  } = useRegistration()
  return (
    <Layout keyboard customHeader>
      <Header
        title="Registration"
        hasBackButton={!isFirstPage}
        onLeftPartClick={handleBack}
        rightPartText="Cancel"
        onRightPartClick={handleCancel}
      />
      {isEmptySteps ? (
        <Outcome title="Please return to our website to complete your registration" />
      ) : (
        <>
          <Progress completion={completion} initialOffset={initialOffset} label={stepLabel} />
          <Pager
            {...paging}
            testID="registration-pager"
            renderPage={(name) => (
              <Page
                name={name}
                onSubmit={handleNext}
                onReport={handleStepValidationStatusChange}
                onEdit={handleEdit}
              />
            )}
          />
        </>
      )}
    </Layout>
  )
}
