/*
 * Draws one box per method, with the default checked, and puts the alert about a failed removal
 * directly under the method it concerns. Presses only go out through the callbacks. The list
 * changes nothing itself, so a new default, a removal or an error shows once the caller passes new
 * props.
 */
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { formatPaymentMethodTitle, isRemovable } from '@/backend/payments';
import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { PaymentMethodSchema } from '@/platform/backend-client';

import { PaymentMethodBox } from './PaymentMethodBox';

type MethodId = PaymentMethodSchema['id'];

export interface MethodWithError {
  methodId: MethodId;
  /**
   * May be absent; the alert then has its general title alone.
   */
  errorMessage?: string;
}

interface PaymentMethodsListProps extends ViewProps {
  /**
   * `isRemovable` judges each method by this list alone, so what the caller filters out doesn't
   * count there.
   */
  paymentMethods: PaymentMethodSchema[];
  /** The method that was not removed, and why. */
  methodWithError?: MethodWithError;
  onMethodSelect: (id: MethodId) => void;
  onMethodDelete: (id: MethodId) => void;
  onMethodErrorDismiss: () => void;
}

/** All methods with the default one marked. That one can go only when it is the last. */
export const PaymentMethodsList = ({
  paymentMethods,
  methodWithError,
  onMethodSelect,
  onMethodDelete,
  onMethodErrorDismiss,
  style,
  ...rest
}: PaymentMethodsListProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // A caller may replace the role, because `rest` comes after it. Its `style` is merged instead,
  // and wins over the list's own where both set the same property.
  return (
    <View role="radiogroup" {...rest} style={[styles.list, style]}>
      {paymentMethods.map((method) => {
        // Without an error the right side is undefined, which no ID equals, so no row is marked.
        const hasError = method.id === methodWithError?.methodId;
        // The fragment carries the key, since a row can be two elements: box and alert. The
        // default method gets no press handler, so a tap on it can't ask for what is already so.
        return (
          <Fragment key={method.id}>
            <PaymentMethodBox
              method={method}
              checked={method.default}
              error={hasError}
              disabled={!isRemovable(method.id, paymentMethods)}
              onPress={method.default ? undefined : () => onMethodSelect(method.id)}
              onDeletePress={() => onMethodDelete(method.id)}
              deleteLabel={`${t('payment_methods:remove_title')}: ${formatPaymentMethodTitle(method)}`}
            />
            {hasError && (
              <Alert
                type="danger"
                title={t('payment_methods:remove_failed')}
                message={methodWithError.errorMessage}
                dismissable
                onClose={onMethodErrorDismiss}
              />
            )}
          </Fragment>
        );
      })}
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ list: { gap: theme.spacingXS } }));
