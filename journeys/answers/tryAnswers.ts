/*
 * Drives one screen through a good answer, failing ones and a late one for a single operation, and
 * collects what goes wrong as lines of text. An operation with steps under the screen's writes
 * goes to tryWrite, any other to tryRead. Both first gather sights of a run that works, since the
 * judging of later sights compares against them. The control scripts the backend's answers and its
 * log tells what was asked, while the phone walks the steps and settles into a sight.
 */
import type { DemoBackend } from '../../demo-backend';
import type { Phone } from './createPhone';
import {
  findDifferences,
  findFaults,
  hasToldFailure,
  judgeDoneWrite,
  judgeFailedRead,
  judgeFailedWrite,
} from './judge';
import { isCarriedOut, kinds, type Kind } from './kinds';
import { isOnce, isUnreadable, type OperationName, type Screen, type Step } from './screens';
import type { Sight } from './witness';

const RETRY = 'Retry';
const hold = 'late';

/** Opens the screen with each kind of answer to one of its operations. Gives a line for each fault. */
export async function tryAnswers(
  phone: Phone,
  { control }: DemoBackend,
  screen: Screen,
  operation: OperationName,
  wanted: Kind[],
) {
  const lines: string[] = [];
  // Faults from the sight, from the caller's own checks and from the phone end up under the same
  // row, so a report belongs right after the settle it describes.
  const report = (row: Kind | 'well' | 'late', sight: Sight, faults: string[] = []) =>
    [...findFaults(sight), ...faults, ...phone.takeFaults()].forEach((fault) =>
      lines.push(`${row}: ${fault}`),
    );

  const calls = () => control.log().filter((entry) => entry.operation === operation);
  const answerWith = (kind: Kind) =>
    control.answers({ operation, answers: [kinds[kind]], repeat: true });
  const answerLate = () => control.answers({ operation, answers: [{ hold }] });
  // Time passes before the release, so the screen has to sit through the whole wait with its
  // request still open.
  const waitLong = async () => {
    await phone.pass(20_000);
    control.release({ hold });
  };

  // For a quiet operation the answers are still tried and findFaults still runs, but the
  // comparison with the good sights is left out.
  const isQuiet = screen.quiet?.includes(operation);
  const steps = screen.writes?.[operation];
  await (steps ? tryWrite(steps) : tryRead());
  return lines;

  async function tryRead() {
    const [approach, entrance] = [screen.way.slice(0, -1), screen.way.slice(-1)];
    await phone.start(screen);
    await phone.walk(approach);
    const earlier = calls().length;
    await phone.walk(entrance);
    const well = await phone.settle();
    report('well', well, calls().length ? [] : ['does not ask']);
    // Otherwise a screen that the driver comes through has asked.
    const isOwn = !!approach.length && calls().length > earlier;

    let rest: Step[] = [];
    let canRetry = false;

    /** Gets as far as the answer lets him. */
    async function read(script: () => void, held?: number) {
      if (canRetry) {
        script();
        await phone.forget();
        rest = await phone.walk([RETRY, ...rest], held);
        return;
      }
      await phone.start(screen, isOwn ? undefined : script);
      rest = await phone.walk(approach, held);
      if (isOwn) script();
      // Keeps all that is still to be walked: with a way of A, B, C and a stop at B, rest becomes
      // B, C, ready to follow a Retry or the late answer.
      rest = rest.length ? [...rest, ...entrance] : await phone.walk(entrance, held);
    }

    for (const kind of wanted) {
      await read(() => answerWith(kind));
      const sight = await phone.settle();
      const isJudged = !isCarriedOut(kind) && !isQuiet;
      report(kind, sight, isJudged ? judgeFailedRead(sight, well) : []);
      // Without a Retry to press, or after 'login', the next read starts the screen afresh.
      canRetry = kind !== 'login' && (await phone.canTake(RETRY));
    }
    await read(answerLate, 1);
    await waitLong();
    await phone.walk(rest);
    const sight = await phone.settle();
    report('late', sight, findDifferences(sight, well));
  }

  async function tryWrite(way: Step[]) {
    const last = way.at(-1)!;
    const countDone = () => calls().filter(({ isDone }) => isDone).length;

    /** Gives what was on the screen. */
    async function write(row: string) {
      const shown = await phone.forget();
      // After a failure, the dialog that the first steps have led to may still be there.
      const isOpen = !(await phone.canTake(way[0]!)) && (await phone.canTake(last));
      const rest = await phone.walk(isOpen ? [last] : way);
      if (rest.length) lines.push(`${row}: can't be asked for by ${JSON.stringify(rest[0])}`);
      return shown;
    }

    async function open() {
      await phone.start(screen);
      await phone.walk(screen.way);
      return phone.settle();
    }

    // The late run comes first because judge needs its four sights: before the steps, ready for
    // the last one, waiting, and after.
    const before = await open();
    answerLate();
    const first = await phone.walk(way.slice(0, -1));
    const ready = await phone.settle();
    await phone.forget();
    if (first.length || (await phone.walk([last], 1)).length)
      lines.push("late: can't be asked for");
    const waiting = await phone.settle({ held: 1 });
    // A driver who doesn't believe it presses again.
    if (isOnce(operation) && (await phone.canTake(last))) await phone.walk([last], 1);
    await waitLong();
    const after = await phone.settle();
    report('late', after, countDone() === 1 || !isOnce(operation) ? [] : ['was done twice']);

    let canGoOn = false;
    for (const kind of wanted) {
      if (!canGoOn) await open();
      answerWith(kind);
      const shown = await write(kind);
      const sight = await phone.settle();
      report(kind, sight, isQuiet ? [] : judge(kind, sight, shown));
      // Who is refused may have no second try.
      canGoOn = ['error', 'page', 'cut'].includes(kind) && !isQuiet;
    }

    function judge(kind: Kind, sight: Sight, shown: string[]) {
      const good = { before, ready, waiting, after };
      if (!isCarriedOut(kind)) return judgeFailedWrite(sight, good);
      // If the answer can't be read, the screen may report a failure although the write was
      // carried out, so that counts as no fault.
      if (isUnreadable(screen, operation) && hasToldFailure(sight)) return [];
      const isTwice = isOnce(operation) && countDone() > 1;
      return [...judgeDoneWrite(sight, shown, good), ...(isTwice ? ['was done twice'] : [])];
    }
  }
}
