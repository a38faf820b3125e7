import { useState } from 'react';
import { PermissionsAndroid, Platform } from 'react-native';

import { useToast } from '@/design_system/components';
import { downloads } from '@/platform/download';
import { translateKey } from '@/translations';

import { openURL } from './openURL';

/** Hands the user a file and says how it went. */
export function useDownload() {
  const { showSuccessToast, showErrorToast } = useToast();
  const [isDownloading, setIsDownloading] = useState(false);

  const fromUrl = async (url: string, options: DownloadOptions) => {
    setIsDownloading(true);
    try {
      await downloadFileFromURL(url, options);
      showSuccessToast(translateKey('downloads:file.success.downloaded'));
    } catch (error) {
      const message = error instanceof Error && error.message;
      showErrorToast(message || translateKey('downloads:file.error.unknown'));
    } finally {
      setIsDownloading(false);
    }
  };
  return { fromUrl, isDownloading };
}

/** The last part of the path; what follows it is for the server. */
const getNameFromUrl = (url: string) => url.split(/[?#]/)[0]?.split('/').pop() || undefined;

/** For a button that brings a receipt. */
export function useReceipt(url: string) {
  const { fromUrl, isDownloading } = useDownload();
  const options = { extension: Extensions.PDF, fileName: getNameFromUrl(url), openFile: true };
  return { openReceipt: () => void fromUrl(url, options), isLoading: isDownloading };
}

/** Since version 10 Android lets every app write into the downloads. */
const needsPermission = () => Platform.OS === 'android' && Platform.Version < 29;

/** Fails with a text for the user, or without one. */
async function downloadFileFromURL(url: string, options: DownloadOptions) {
  if (Platform.OS === 'ios') return openURL(url);
  if (needsPermission() && !(await checkWritePermission())) {
    throw new Error(translateKey('downloads:file.error.no-file-access-permission'));
  }
  await save(url, options).catch(() => Promise.reject());
}

async function save(url: string, options: DownloadOptions) {
  const file = await downloads.fetch(url, options.extension);
  try {
    const type = getHeader(file.headers, 'Content-Type');
    // A hotspot answers everything with its sign-in page.
    const isPage = type?.startsWith('text/html');
    if (file.status < 200 || file.status > 299 || isPage) throw new Error('No file was answered');
    const open = await file.keep(getFileName(options, file.headers), type);
    // The file is there, whether or not the phone has an app for it.
    if (options.openFile) open().catch(() => {});
  } finally {
    file.discard();
  }
}

export const Extensions = { PDF: 'pdf', YAML: 'yaml' } as const;
export type Extensions = (typeof Extensions)[keyof typeof Extensions];

interface DownloadOptions {
  extension: Extensions;
  fileName?: string;
  openFile?: boolean;
}

type Headers = Record<string, string | undefined>;

const getHeader = (headers: Headers, name: string) => headers[name] ?? headers[name.toLowerCase()];

/** The name that the server gives the file, without the path that it may stand in. */
const extractFileNameFromResponse = (headers: Headers) =>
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
  // Arabic texts hold their dates together by marks that nobody sees.
  return name.replace(/\p{Cf}/gu, '').replace(SPECIAL_CHARACTERS, '-');
}

const getPermission = () => PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE!;

/** Whether the app may write into the phone's folders, after asking the user where that is needed. */
export async function checkWritePermission() {
  if (Platform.OS !== 'android') return true;
  try {
    return (await PermissionsAndroid.check(getPermission())) || (await requestWritePermission());
  } catch (error) {
    console.warn(error);
    return false;
  }
}

export async function requestWritePermission() {
  try {
    return (await PermissionsAndroid.request(getPermission())) === 'granted';
  } catch (error) {
    console.warn(error);
    return false;
  }
}
