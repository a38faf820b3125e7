import type { InferType } from 'yup';

import type { description, forApp } from './description';

/** What `operators/<name>/operator.json` holds, its secrets filled in from the environment. */
export type Operator = InferType<typeof description>;

/** What the app itself gets to read. */
export type AppSettings = InferType<typeof forApp>;
