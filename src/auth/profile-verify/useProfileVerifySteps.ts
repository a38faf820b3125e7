import { useState } from 'react';

import { useProfileStatuses } from '@/backend/profile';

const steps = ['details', 'email', 'phone'] as const;
type VerifyStep = (typeof steps)[number];

/** What the driver still has to do, in order, however it gets done: here, or by the link of a mail. */
export function useProfileVerifySteps() {
  const statuses = useProfileStatuses();
  const { profile } = statuses;
  // Some operators refuse to charge without it, and ask for it nowhere else.
  const isRefused = (field: 'email' | 'phone') =>
    !!profile?.flags?.[`no_service_if_${field}_not_verified`] && !profile[`${field}_verified_at`];
  const missing = (['email', 'phone'] as const).filter(
    (field) => isRefused(field) && !profile?.[field],
  );
  const isDone = {
    details: statuses.hasProfileCompleted && !missing.length,
    email: statuses.hasEmailVerified && !isRefused('email'),
    phone: statuses.hasPhoneVerified && !isRefused('phone'),
  };
  // The profile tells it a moment later, or not at all while it can't be read.
  const [doneHere, setDoneHere] = useState<VerifyStep[]>([]);
  const due = steps.filter((step) => !isDone[step] && !doneHere.includes(step));

  const [met, setMet] = useState<VerifyStep[]>([]);
  if (due.some((step) => !met.includes(step))) setMet([...met, ...due]);

  return {
    step: due[0],
    /** What can't be verified before he has given it. */
    missing,
    numberOfSteps: steps.length,
    numberOfStepsDone: steps.length - due.length,
    /** Whether the driver has had to do something since the screen opened. */
    met: steps.filter((step) => met.includes(step)),
    finish: (step: VerifyStep) => setDoneHere((before) => [...before, step]),
  };
}
