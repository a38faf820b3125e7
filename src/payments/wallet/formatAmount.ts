import { OperationTypeEnum, type BalanceHistorySchema } from '@/platform/backend-client';

/** Backends write what was taken off with a minus or without one. */
export const formatAmount = (
  { operationType }: Pick<BalanceHistorySchema, 'operationType'>,
  formattedAmount: string,
) =>
  operationType === OperationTypeEnum.Debit
    ? `-${formattedAmount.replaceAll('-', '')}`
    : `+${formattedAmount}`;
