import type { ContentResponseSchema } from '@/platform/backend-client';

/** Whether the operator has told drivers anything that helps. */
export const hasInfoCenterContent = (content?: ContentResponseSchema) =>
  !!content?.faq?.length || Object.keys(content?.helpCenter ?? {}).length > 0;
