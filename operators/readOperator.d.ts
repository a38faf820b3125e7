/*
 * Gives TypeScript callers the types of the plain JavaScript in readOperator.js.
 */
import type { Operator } from './types';

export function nameOperator(): string;
export function readOperator(purpose?: 'browser' | 'check'): Operator;
export function watchOperator(): void;
export function writeOperator(): string;
