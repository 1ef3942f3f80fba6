/** A file of the phone, sent as one part of a form. */
export interface FormFile {
  uri: string;
  fileName: string;
  /** The media type. */
  type: string;
}
