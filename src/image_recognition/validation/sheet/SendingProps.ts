/** What a view of the submission sheet needs for its send button. */
export interface SendingProps {
  sendHandler: () => void;
  /** True while the survey is being sent, like `disabled`. */
  loading: boolean;
  disabled: boolean;
}
