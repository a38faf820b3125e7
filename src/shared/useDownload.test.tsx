/*
 * Runs the download hook with the file fetch, link opening, permission request and toasts replaced
 * by mocks, and checks what is kept and what the user is told. Each case first sets the phone and
 * the answer, then downloads once and looks at the calls. The last table tests the choice of file
 * name by itself.
 */
import { act, renderHook } from '@testing-library/react-native';
import { PermissionsAndroid, Platform } from 'react-native';

import { ToastService } from '@/design_system/components/toast/ToastService';
import { downloads } from '@/platform/download';
import { links } from '@/platform/links';

import { getFileName, useDownload } from './useDownload';

const url = 'https://receipts.test/1.pdf';

/**
 * Rejects by default, so the Android success case also proves that a failed opening doesn't turn
 * into an error toast.
 */
const showView = jest.fn(() => Promise.reject(new Error('No app shows it')));
const keep = jest.fn(async () => showView);
const discard = jest.fn();
const fetch = jest.spyOn(downloads, 'fetch');
const openLink = jest.spyOn(links, 'open');
const request = jest.spyOn(PermissionsAndroid, 'request');
const toast = jest.spyOn(ToastService, 'addNotification').mockReturnValue();

// Clears the recorded calls but leaves the implementations, so the defaults above hold for every
// test.
beforeEach(() => jest.clearAllMocks());

const usePhone = (system: 'android' | 'ios', version = 33) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
};
/**
 * The header name is in lower case, which getHeader tries after the spelling with capitals.
 */
const answer = (status: number, type = 'application/pdf') =>
  fetch.mockResolvedValue({
    status,
    headers: { 'content-type': type },
    keep,
    discard,
  });

const download = async () => {
  const { result } = renderHook(useDownload);
  // The slash is there on purpose: the file must be kept as "May 5-6.pdf".
  const options = { extension: 'pdf', fileName: 'May 5/6.pdf', openFile: true } as const;
  await act(() => result.current.fromUrl(url, options));
  // The flag must be down again after a failure as well as after a success.
  expect(result.current.isDownloading).toBe(false);
};
/**
 * Compares the whole list of calls, so a second toast would fail the test too.
 */
const expectToast = (type: string, text: RegExp) =>
  expect(toast.mock.calls).toEqual([
    [expect.objectContaining({ type, text1: expect.stringMatching(text) })],
  ]);

test('Android keeps the file, also when no app shows it', async () => {
  usePhone('android');
  answer(200);
  await download();
  expect(keep).toHaveBeenCalledWith('May 5-6.pdf', 'application/pdf');
  expect(showView).toHaveBeenCalled();
  expect(discard).toHaveBeenCalled();
  expect(request).not.toHaveBeenCalled();
  expectToast('success', /successfully downloaded/);
});

// 199 and 302 lie outside the accepted 200 to 299; the last row has a good status but brings a web
// page.
test.each([
  [199, 'application/pdf'],
  [302, 'application/pdf'],
  [404, 'application/pdf'],
  [500, 'application/pdf'],
  [200, 'text/html; charset=utf-8'],
])('an answer of %s with %s leaves no file', async (status, type) => {
  usePhone('android');
  answer(status, type);
  await download();
  expect(keep).not.toHaveBeenCalled();
  expect(discard).toHaveBeenCalled();
  expectToast('error', /failed to download/);
});

// Version 28 is just below the limit of 29 from which no permission is needed.
test('before version 10 Android asks the user first', async () => {
  usePhone('android', 28);
  answer(200);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  request.mockResolvedValueOnce('denied');
  await download();
  // A refusal must stop the download before anything is fetched.
  expect(fetch).not.toHaveBeenCalled();
  expectToast('error', /File access not allowed/);

  request.mockResolvedValueOnce('granted');
  await download();
  expect(keep).toHaveBeenCalled();
});

test('iOS opens the address itself, and a failure without words gets some', async () => {
  usePhone('ios');
  openLink.mockResolvedValueOnce();
  await download();
  expect(openLink).toHaveBeenCalledWith(url);
  expectToast('success', /successfully downloaded/);

  // The first toast has to go, because expectToast accepts exactly one.
  toast.mockClear();
  openLink.mockRejectedValueOnce(new Error('Unable to open URL'));
  await download();
  expectToast('error', /failed to download/);
});

// Invisible marks are dropped before special characters become dashes. A server's name counts only
// in quotes and loses its folders; a name of nothing but dots becomes a single dash.
test.each([
  ['profile_31/12/2024', undefined, 'profile_31-12-2024'],
  ['profile_\u206831/12/2024\u2069.yaml', undefined, 'profile_31-12-2024.yaml'],
  [undefined, 'attachment; filename="May: 5.pdf"', 'May- 5.pdf'],
  [undefined, 'attachment; filename="../../etc/May.pdf"', 'May.pdf'],
  [undefined, 'attachment; filename=".."', '-'],
  [undefined, 'attachment; filename=May.pdf', 'download_2024-01-31T09-05-00.000Z.pdf'],
  [undefined, undefined, 'download_2024-01-31T09-05-00.000Z.pdf'],
])('the caller says %s and the server %s: the file is %s', (fileName, disposition, name) => {
  // The fallback name contains the current time, so the clock is fixed; its colons turn into
  // dashes.
  jest.useFakeTimers({ now: new Date('2024-01-31T09:05:00Z') });
  const headers = { 'Content-Disposition': disposition };
  expect(getFileName({ extension: 'pdf', fileName }, headers)).toBe(name);
  jest.useRealTimers();
});
