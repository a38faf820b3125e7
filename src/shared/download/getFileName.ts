export const Extensions = { PDF: 'pdf', YAML: 'yaml' } as const;
export type Extensions = (typeof Extensions)[keyof typeof Extensions];

export interface DownloadOptions {
  extension: Extensions;
  fileName?: string;
  openFile?: boolean;
}

type Headers = Record<string, string | undefined>;

export const getHeader = (headers: Headers, name: string) =>
  headers[name] ?? headers[name.toLowerCase()];

/** The name that the server gives the file, without the path that it may stand in. */
export const extractFileNameFromResponse = (headers: Headers) =>
  /filename="([^"]+)"/
    .exec(getHeader(headers, 'Content-Disposition') ?? '')?.[1]
    ?.split(/[\\/]/)
    .pop() || undefined;

// In a path, or to one of the systems, these mean something: "31/12" would be a folder.
const SPECIAL_CHARACTERS = /[\\/:*?"<>|\p{Cc}]|^\.+/gu;

export function getFileName({ extension, fileName }: DownloadOptions, headers: Headers) {
  const name =
    fileName ??
    extractFileNameFromResponse(headers) ??
    `download_${new Date().toISOString()}.${extension}`;
  return name.replace(SPECIAL_CHARACTERS, '-');
}
