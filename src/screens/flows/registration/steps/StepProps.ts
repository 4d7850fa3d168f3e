/** What the wizard gives every step. A step draws its own "Continue", and never navigates. */
export interface StepProps {
  /**
   * Called once the step's work is saved. It is ignored unless the page is on show and has reported true. The next page
   * follows from what the step has just stored. After the last step, it settles when the completion has ended.
   */
  onSubmit: () => unknown
  /** False removes the pages behind the step. */
  onValidationStatusChange: (isValid: boolean) => void
  /** The page shows something that isn't saved. The pages behind it stay, but only "Continue" leads there. */
  onEdit: () => void
}
