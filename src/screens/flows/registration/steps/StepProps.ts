/** What the wizard gives every step. A step draws its own "Continue", and never navigates. */
export interface StepProps {
  /**
   * The step's work is saved. It counts only from the page on show, after that has reported true; what the step has
   * just stored already decides which page is next. For the last step it settles when the completion has ended.
   */
  onSubmit: () => unknown
  /** False takes the pages behind the step away. */
  onValidationStatusChange: (isValid: boolean) => void
  /** The page shows something that the platform hasn't got. The pages behind it stay, but only "Continue" leads there. */
  onEdit: () => void
}
