import { api, holds, onceAtATime, readAnew, toCacheResult, withOutcome } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch } from '@/core/store';
import {
  IdTagTypeEnum,
  type CreateProfileRfidRegisterRequestBodySchema,
  type CreateProfileRfidRegisterResultSchema,
  type CreateProfileRfidsRequestBodySchema,
  type Identifier,
  type RfidCardSchema,
  type UpdateProfileRfidRequestBodySchema,
} from '@/platform/backend-client';

export const RfIdApiTag = {
  RfIdTags: 'RfIdTags',
  RfIdTagBeingSetUp: 'RfIdTagBeingSetUp',
} as const;

interface TagReference {
  id: Identifier;
  type: IdTagTypeEnum;
}

/** Empty until a charger has read a card; its `id` is null when the reading failed. */
type TagBeingSetUp = Partial<RfidCardSchema> | { id: null };

export const RfIdEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(RfIdApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getRfIdTags: build.query<RfidCardSchema[], IdTagTypeEnum>({
        queryFn: (type) => toCacheResult(() => mobileSDK.rfid().getProfileRfids(type)),
        providesTags: [RfIdApiTag.RfIdTags],
      }),

      /** The user then shows the card to that charger. */
      registerRfId: build.mutation<
        CreateProfileRfidRegisterResultSchema,
        CreateProfileRfidRegisterRequestBodySchema
      >({
        queryFn: (charger) =>
          toCacheResult(() => mobileSDK.rfid().createProfileRfidRegister(charger)),
      }),

      deleteRegisterRfId: build.mutation<unknown, void>({
        queryFn: () => toCacheResult(() => mobileSDK.rfid().deleteProfileRfidRegister()),
      }),

      createRfIdTag: build.mutation<RfidCardSchema, CreateProfileRfidsRequestBodySchema>({
        queryFn: onceAtATime((card, { dispatch }) =>
          toCacheResult(async () => {
            const tag = await mobileSDK.rfid().createProfileRfids(card);
            dispatch(changeTags(IdTagTypeEnum.Rfid, (tags) => [...tags, tag]));
            return tag;
          }),
        ),
      }),

      /** Filled by a live event only. */
      getRfIdTagBeingSetUp: build.query<TagBeingSetUp, void>({
        queryFn: () => ({ data: {} }),
        providesTags: [RfIdApiTag.RfIdTagBeingSetUp],
      }),

      updateRfIdTag: build.mutation<
        RfidCardSchema,
        TagReference & { payload: UpdateProfileRfidRequestBodySchema }
      >({
        queryFn: withOutcome(({ id, type, payload }, { dispatch }) => {
          const finish = (tag: RfidCardSchema) => {
            dispatch(changeTags(type, (tags) => putTag(tags, id, tag)));
            dispatch(forgetTagBeingSetUp());
            return tag;
          };
          return {
            write: async () => finish(await mobileSDK.rfid().updateProfileRfid(id, payload)),
            read: () => readTags(type, dispatch),
            find: (tags: RfidCardSchema[]) => {
              const tag = tags.find((candidate) => isTag(candidate, id));
              // Who declines automatic charging sends nothing that could be found there.
              const isFound = tag && Object.keys(payload).length > 0 && holds(tag, payload);
              return isFound && finish(tag);
            },
          };
        }),
      }),

      deleteRfIdTag: build.mutation<unknown, TagReference>({
        queryFn: ({ id, type }, { dispatch }) =>
          toCacheResult(async () => {
            const answer = await mobileSDK.rfid().deleteProfileRfid(id);
            dispatch(changeTags(type, (tags) => tags.filter((tag) => !isTag(tag, id))));
            dispatch(forgetTagBeingSetUp());
            return answer;
          }),
      }),
    }),
  });

export const {
  useCreateRfIdTagMutation,
  useDeleteRegisterRfIdMutation,
  useDeleteRfIdTagMutation,
  useGetRfIdTagBeingSetUpQuery,
  useGetRfIdTagsQuery,
  useRegisterRfIdMutation,
  useUpdateRfIdTagMutation,
} = RfIdEndpoints;

const { updateQueryData } = RfIdEndpoints.util;

function readTags(type: IdTagTypeEnum, dispatch: AppDispatch): Promise<RfidCardSchema[]> {
  return readAnew(RfIdEndpoints.endpoints.getRfIdTags, type, dispatch);
}

function changeTags(type: IdTagTypeEnum, change: (tags: RfidCardSchema[]) => RfidCardSchema[]) {
  return updateQueryData('getRfIdTags', type, change);
}

function forgetTagBeingSetUp() {
  return updateQueryData('getRfIdTagBeingSetUp', undefined, () => ({}));
}

/** Some ids come as text. */
const isTag = (tag: RfidCardSchema, id: Identifier) => Number(tag.id) === Number(id);

const putTag = (tags: RfidCardSchema[], id: Identifier, changed: RfidCardSchema) =>
  tags.some((tag) => isTag(tag, id))
    ? tags.map((tag) => (isTag(tag, id) ? changed : tag))
    : [...tags, changed];
