/** Of a dialog that asks whether to go on. */
export interface QuestionProps {
  visible: boolean;
  onClose: () => void;
  onContinue: () => void;
}
