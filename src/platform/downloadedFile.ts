export interface FileDownload {
  url: string;
  /** The value of the `Authorization` header. */
  authorization: string;
  /** With its ending. */
  name: string;
  /** Asked once it is here: a slow file may come when the next shop has signed in. */
  isOfFormerShop(): boolean;
}

/** Leaves no file behind when it fails. */
export type DownloadFile = (download: FileDownload) => Promise<string>;
