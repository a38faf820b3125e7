/*
 * Builds the rules for saving a tag by its kind: a car needs one of the known vehicle types, a
 * card may have null.
 */
import { yup } from '@/core/validation';
import {
  IdTagTypeEnum,
  RfidCardStatusEnum,
  RFidVehicleTypeEnum,
  type UpdateProfileRfidRequestBodySchema,
} from '@/platform/backend-client';

export type TagValues = Pick<
  UpdateProfileRfidRequestBodySchema,
  'name' | 'status' | 'vehicle_type'
>;

/**
 * The only statuses that can be saved; a missing one passes too.
 */
const { Active, Suspended } = RfidCardStatusEnum;

/** What can be saved. Cards keep the kind of vehicle that they have. */
export const generateSchema = (type: IdTagTypeEnum) =>
  yup.object({
    name: yup.string().trim().required(),
    status: yup.string().oneOf([Active, Suspended]),
    vehicle_type:
      type === IdTagTypeEnum.MacAddress
        ? yup.string().oneOf(Object.values(RFidVehicleTypeEnum)).required()
        : yup.string().nullable(),
  }) as yup.ObjectSchema<TagValues>;
