/*
 * One name serves as both the runtime values and their union type.
 */
import type { ValueOf } from './values';

export const OperationTypeEnum = {
  Credit: 'credit',
  Debit: 'debit',
} as const;
export type OperationTypeEnum = ValueOf<typeof OperationTypeEnum>;
