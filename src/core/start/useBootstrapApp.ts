import { useBroadcastUpdates } from '../live-updates/useBroadcastUpdates';
import { judgeStartReads } from './judgeStartReads';
import { usePostSignUpCheck } from './usePostSignUpCheck';
import { useSessionOnReturn } from './useSessionOnReturn';
import { useStartCompletion } from './useStartCompletion';
import { useStartReads } from './useStartReads';

/** Reads what the first screens need, and keeps it fresh for the whole run. */
export function useBootstrapApp() {
  const reads = useStartReads();
  const judgement = judgeStartReads(reads);

  usePostSignUpCheck(reads);
  const isBootstrapped = useStartCompletion(reads, judgement);
  useBroadcastUpdates(reads.profile.currentData?.id);
  useSessionOnReturn(reads.activeSession);

  return { ...judgement, isBootstrapped };
}
