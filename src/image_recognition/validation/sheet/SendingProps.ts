/** What a view of the submission sheet needs for its send button. */
export interface SendingProps {
  sendHandler: () => void;
  /** Both while the survey is being sent. */
  loading: boolean;
  disabled: boolean;
}
