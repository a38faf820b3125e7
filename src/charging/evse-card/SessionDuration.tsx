import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/design_system/components';
import { differenceInSeconds, useNumberFormatters } from '@/shared';

interface SessionDurationProps {
  startTime?: Date;
  hasActiveSession: boolean;
  evseActiveSessionInfoTestID?: string;
}

/** Says how long ago a charge has begun. */
export const SessionDuration = ({
  startTime,
  hasActiveSession,
  evseActiveSessionInfoTestID,
}: SessionDurationProps) => {
  const { t } = useTranslation();
  const { formatSeconds } = useNumberFormatters();
  const now = useNow(hasActiveSession && !!startTime);
  // The phone's clock may be behind that of the charger.
  const seconds = startTime ? Math.max(0, differenceInSeconds(now, startTime)) : 0;
  return (
    <Typography type="controlSmall" testID={evseActiveSessionInfoTestID}>
      {t('location:session-started-label', { duration: formatSeconds(seconds) })}
    </Typography>
  );
};

/** Read anew with every tick: while the app is away no second is counted. */
function useNow(isRunning: boolean) {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(new Date()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return now;
}
