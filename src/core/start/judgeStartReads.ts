import type { useStartReads } from './useStartReads';

type StartReads = ReturnType<typeof useStartReads>;

interface Rule {
  /** The loading screen stays while it is on its way. */
  isAwaited: boolean;
  /** Without its answer the app doesn't open. */
  isNeeded: boolean;
  /** The start's retry asks again after a failure. */
  isRetried: boolean;
}

const needed: Rule = { isAwaited: true, isNeeded: true, isRetried: true };

const startReadRules: Record<keyof StartReads, Rule> = {
  operatorSetup: needed,
  terms: needed,
  localization: needed,
  settings: needed,
  login: needed,
  profile: needed,
  paymentMethods: needed,
  paymentSettings: needed,
  upgrade: needed,
  deploys: { isAwaited: true, isNeeded: false, isRetried: true },
  content: needed,
  activeSession: { isAwaited: true, isNeeded: false, isRetried: false },
  embeddedApps: { isAwaited: false, isNeeded: false, isRetried: false },
};

/** What the state of the reads means for the start. */
export function judgeStartReads(reads: StartReads) {
  const judged = Object.entries(startReadRules).map(([name, rule]) => ({
    ...rule,
    read: reads[name as keyof StartReads],
  }));
  return {
    isBootstrapping: judged.some(({ read, isAwaited }) => isAwaited && read.isFetching),
    // To an app that is too old, the backend may refuse the rest as well.
    hasError:
      !reads.upgrade.isUpgradeRequired &&
      judged.some(({ read, isNeeded }) => isNeeded && read.isError),
    revalidate: () =>
      judged
        .filter(({ read, isRetried }) => isRetried && read.isError)
        .forEach(({ read }) => void read.refetch()),
  };
}
