/*
 * Lists the stored contact details in a table, limited to the fields that the profile doesn't mark
 * as disabled, with a button to the screen that edits them.
 */
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useSettings } from '@/core/settings/useSettings';
import { Button, TableList } from '@/design_system/components';
import { penToSquare } from '@/design_system/icons';
import { ProfileFieldTypeEnum, type ProfileSchema } from '@/platform/backend-client';

import { ProfileSection } from './ProfileSection';

/**
 * Their order is that of the rows, and each name is also the key in the profile and the
 * translations.
 */
const FIELDS = [
  'firstName',
  'lastName',
  'email',
  'phone',
  'country',
  'city',
  'postalCode',
  'address',
] as const;

/** What the operator asks of a driver, as it is stored. */
export const ContactDetails = ({ profile }: { profile?: ProfileSchema }) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { countryList } = useSettings();

  // A field without a setting counts as disabled, so there are no rows before the profile is
  // there.
  const isAskedFor = (field: (typeof FIELDS)[number]) =>
    (profile?.fields?.[field] ?? ProfileFieldTypeEnum.Disabled) !== ProfileFieldTypeEnum.Disabled;
  // The country is stored as a key and shown by its label; an unknown key leaves the text
  // undefined.
  const rows = FIELDS.filter(isAskedFor).map((field) => ({
    header: t(`profile:label.${field}`),
    text:
      field === 'country'
        ? countryList?.find(({ key }) => key === profile?.country)?.label
        : (profile?.[field] ?? undefined),
  }));

  return (
    <ProfileSection title={t('profile:details')}>
      <TableList rows={rows} />
      <Button leftIcon={penToSquare} onPress={() => navigate(ScreenName.UserDetails)}>
        {t('profile:edit_title')}
      </Button>
    </ProfileSection>
  );
};
