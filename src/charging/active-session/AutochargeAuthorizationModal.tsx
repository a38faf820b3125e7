/*
 * Asks the driver about a recognised vehicle as long as the query holds a tag id that nobody has
 * settled yet. Accepting empties the cached id and opens the edit screen for the tag; declining
 * first sends an update and empties the id only if that succeeds. The list of vehicle tags serves
 * as a second source, which hides the question when the tag was dealt with elsewhere.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { isSameId } from '@/backend/isSameId';
import { useGetRfIdTagsQuery, useUpdateRfIdTagMutation } from '@/backend/rfid/RfIdEndpoints';
import { SessionEndpoints, useGetAutochargeAuthorizationIdQuery } from '@/backend/session';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch } from '@/core/store';
import { Button, Modal, Typography, useToast } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { IdTagTypeEnum, type Identifier, type RfidCardSchema } from '@/platform/backend-client';

/** Asks whether a car that the charger has recognised may start its charges by itself. */
export const AutochargeAuthorizationModal = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { showErrorToast } = useToast();
  const { currentData } = useGetAutochargeAuthorizationIdQuery(undefined, useIfSignedIn());
  const [updateTag, { isLoading }] = useUpdateRfIdTagMutation();
  const id = currentData?.idTag.id;
  const isAnswered = useIsAnswered(id);

  // Visibility follows the cached id, so writing null there hides the modal without a request. A
  // later fetch of the same query can put an id back.
  const close = () =>
    dispatch(
      SessionEndpoints.util.updateQueryData('getAutochargeAuthorizationId', undefined, () => ({
        idTag: { id: null },
      })),
    );

  const accept = () => {
    if (!id) return;
    close();
    // With initial set to false the stack keeps its first screen beneath the edit screen, so going
    // back leads there.
    navigate(ScreenName.ActiveSessionStack, {
      initial: false,
      screen: ScreenName.EditRfIdTag,
      params: { id, tagType: IdTagTypeEnum.MacAddress, shouldShowSuccessToast: true },
    });
  };

  const decline = async () => {
    // The backdrop and the close handler stay live while the request runs, so this guard, and not
    // the button, stops a second one.
    if (isLoading) return;
    // The mutation resolves to an object with an error field instead of rejecting, so no try is
    // needed. An id that isn't a number sends nothing and ends in the error toast.
    const isDeclined =
      typeof id === 'number' &&
      !(await updateTag({ id, type: IdTagTypeEnum.MacAddress, payload: {} })).error;
    if (isDeclined) close();
    else showErrorToast(t('common:generic-error.message'));
  };

  return (
    <Modal
      isVisible={!!id && !isAnswered}
      aria-label={t('session:running.autocharge-modal.body')}
      onClose={decline}
      onBackdropPress={decline}
    >
      <View style={styles.content}>
        <Typography type="bodyBig" style={styles.text}>
          {t('session:running.autocharge-modal.body')}
        </Typography>
        <Button disabled={isLoading} onPress={accept}>
          {t('message:confirm')}
        </Button>
        <Button type="secondary" isLoading={isLoading} onPress={decline}>
          {t('message:cancel')}
        </Button>
      </View>
    </Modal>
  );
};

/** Who takes the vehicle on names it. He may have done so on another phone. */
function useIsAnswered(id?: Identifier | null) {
  const { currentData: vehicles } = useGetRfIdTagsQuery(
    IdTagTypeEnum.MacAddress,
    useIfSignedIn(!!id),
  );
  const vehicle = vehicles?.find((one) => isSameId(one.id, id));
  // Keeps the tag as it was when first seen for this id, to compare later versions with.
  const [asked, setAsked] = useState<RfidCardSchema>();
  // Setting state while rendering makes React render again at once. The id check is false on that
  // next pass, which keeps it from looping.
  if (vehicle && !isSameId(asked?.id, id)) setAsked(vehicle);
  const isKnown = !!vehicles && isSameId(asked?.id, id);
  // A tag first seen without a name and later called "Van" counts as answered, and so does one
  // that has vanished from the list. Until the list has loaded and held the tag once, the question
  // stays open.
  return isKnown && (!vehicle || vehicle.name !== asked?.name);
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { rowGap: theme.spacingS }, text: { textAlign: 'center' } }),
);
