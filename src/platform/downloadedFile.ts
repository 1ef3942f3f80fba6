export interface FileDownload {
  url: string;
  /** The value of the `Authorization` header. */
  authorization: string;
  /** With its ending. */
  name: string;
}

/** Leaves no file behind when it fails. */
export type DownloadFile = (download: FileDownload) => Promise<string>;
