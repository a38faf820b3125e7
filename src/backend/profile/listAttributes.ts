import {
  ProfileFieldTypeEnum,
  type ProfileAttribute,
  type ProfileSchema,
} from '@/platform/backend-client';

/** The attributes that the operator asks for, in his order. */
export function listAttributes({ fields }: ProfileSchema) {
  const { limitChargingWhenProfileIncomplete: _, ...attributes } = fields ?? {};
  return (Object.keys(attributes) as ProfileAttribute[]).filter(
    (name) => attributes[name] !== ProfileFieldTypeEnum.Disabled,
  );
}
