/** The texts of a form, as the text table groups them: by field, and the messages by kind of error first. */
export interface FormTexts<Key extends string, ErrorKind extends string> {
  labels: Record<Key, string>;
  placeholders: Record<Key, string>;
  errors: Record<ErrorKind, Partial<Record<Key, string>>>;
}
