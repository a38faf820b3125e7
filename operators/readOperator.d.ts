import type { Operator } from './types';

export const folder: string;
export function readOperator(): Operator;
export function writeOperator(): string;
