import { yup } from '@/core/validation';

export const emailSchema = yup.object({
  // Keyboards that complete an address add a blank.
  email: yup.string().trim().required().email(),
});
