import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import {
  api,
  holds,
  inTurn,
  putAnswer,
  readAnew,
  replaceAnswer,
  retried,
  toCacheResult,
  withOutcome,
  type CacheOperation,
} from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { RootState } from '@/core/store';
import {
  IdTagTypeEnum,
  type CreateProfileRfidRegisterRequestBodySchema,
  type CreateProfileRfidsRequestBodySchema,
  type Identifier,
  type RfidCardSchema,
  type UpdateProfileRfidRequestBodySchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { mergeEdit, readBeneath } from '../mergeEdit';

export const RfIdApiTag = {
  RfIdTags: 'RfIdTags',
  RfIdTagBeingSetUp: 'RfIdTagBeingSetUp',
} as const;

interface TagReference {
  id: Identifier;
  type: IdTagTypeEnum;
}

type TagValues = UpdateProfileRfidRequestBodySchema;

interface TagUpdate extends TagReference {
  /** Without any values it declines a vehicle that a charger has just recognised. */
  payload: TagValues;
  /** An editor sends all that it shows: what the driver hasn't changed, as the backend holds it by now. */
  shown?: readonly (keyof TagValues)[];
}

/** Empty until a charger has read a card; its `id` is null when that card belongs to somebody. */
type TagBeingSetUp = Partial<RfidCardSchema> | { id: null };

/** Who gives up mustn't be overtaken by what he has asked for before. */
const nameReader = () => 'card reader';

const addTag: CacheOperation<CreateProfileRfidsRequestBodySchema, RfidCardSchema> = withOutcome(
  (card, cache) => {
    const earlier = selectTags(IdTagTypeEnum.Rfid, cache);
    return {
      once: card.token,
      write: async () => {
        const tag = await mobileSDK.rfid().createProfileRfids(card);
        changeTags(IdTagTypeEnum.Rfid, (tags) => [...tags, tag], cache);
        return tag;
      },
      read: () => readTags(IdTagTypeEnum.Rfid, cache),
      // The backend doesn't tell the numbers of its cards.
      find: (tags: RfidCardSchema[]) =>
        earlier && findNewTags(tags, earlier).find(({ name }) => name === card.name),
    };
  },
);

const changeTag: CacheOperation<TagUpdate, RfidCardSchema> = withOutcome(
  ({ id, type, payload, shown }, cache) => ({
    write: async () => {
      const beneath = shown && (await readShown(id, type, shown, cache));
      const values = mergeEdit(beneath, { changes: payload });
      const tag = await mobileSDK.rfid().updateProfileRfid(id, values);
      changeTags(type, (tags) => putTag(tags, id, tag), cache);
      return tag;
    },
    read: () => readTags(type, cache),
    // Nothing shows whether a recognised vehicle was declined.
    find: (tags: RfidCardSchema[]) =>
      (shown || Object.keys(payload).length > 0) &&
      tags.find((tag) => isSameId(tag.id, id) && holds(tag, payload)),
  }),
);

export const RfIdEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(RfIdApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getRfIdTags: build.query<RfidCardSchema[], IdTagTypeEnum>({
        queryFn: (type) => toCacheResult(() => mobileSDK.rfid().getProfileRfids(type)),
        providesTags: [RfIdApiTag.RfIdTags],
      }),

      /** The user then shows the card to that charger, which waits for it so many seconds. */
      registerRfId: build.mutation<{ timeout: number }, CreateProfileRfidRegisterRequestBodySchema>(
        {
          queryFn: inTurn(
            (charger) =>
              toCacheResult(async () => {
                const { timeout } = await mobileSDK.rfid().createProfileRfidRegister(charger);
                if (!timeout) throw new Error('The charger reads no cards');
                return { timeout };
              }),
            nameReader,
          ),
        },
      ),

      deleteRegisterRfId: build.mutation<unknown, void>({
        queryFn: inTurn(
          // As long as it waits, a stranger's card would come onto this account.
          retried(() => toCacheResult(() => mobileSDK.rfid().deleteProfileRfidRegister())),
          nameReader,
        ),
      }),

      createRfIdTag: build.mutation<RfidCardSchema, CreateProfileRfidsRequestBodySchema>({
        queryFn: async (card, cache) => {
          const added = await addTag(card, cache);
          const { token: _, ...payload } = card;
          if (!('data' in added) || holds(added.data, payload)) return added;
          // An earlier try has added it after all, and he has changed his mind since.
          const tag = { id: added.data.id, type: IdTagTypeEnum.Rfid };
          const changed = await changeTag({ ...tag, payload }, cache);
          return 'data' in changed ? changed : added;
        },
      }),

      /** Filled by a live event only. */
      getRfIdTagBeingSetUp: build.query<TagBeingSetUp, void>({
        queryFn: () => ({ data: {} }),
        providesTags: [RfIdApiTag.RfIdTagBeingSetUp],
      }),

      updateRfIdTag: build.mutation<RfidCardSchema, TagUpdate>({
        queryFn: changeTag,
        onQueryStarted: forgetTagOnceDone,
      }),

      deleteRfIdTag: build.mutation<unknown, TagReference>({
        queryFn: withOutcome(({ id, type }, cache) => ({
          write: async () => {
            await mobileSDK.rfid().deleteProfileRfid(id);
            changeTags(type, (tags) => tags.filter((tag) => !isSameId(tag.id, id)), cache);
            return true;
          },
          read: () => readTags(type, cache),
          find: (tags: RfidCardSchema[]) => !tags.some((tag) => isSameId(tag.id, id)),
        })),
        onQueryStarted: forgetTagOnceDone,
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

const { getRfIdTagBeingSetUp, getRfIdTags } = RfIdEndpoints.endpoints;

/** What a charger has read before is no longer of interest. */
export const forgetTagBeingSetUp = () => replaceAnswer(getRfIdTagBeingSetUp, undefined, {});

/** The cards that weren't on the account then. */
export const findNewTags = (tags: RfidCardSchema[], earlier: RfidCardSchema[]) =>
  tags.filter((tag) => !earlier.some(({ id }) => id === tag.id));

function forgetTagOnceDone(
  _tag: TagReference,
  {
    dispatch,
    queryFulfilled,
  }: Pick<BaseQueryApi, 'dispatch'> & { queryFulfilled: Promise<unknown> },
) {
  queryFulfilled.then(
    () => dispatch(forgetTagBeingSetUp()),
    () => {},
  );
}

function selectTags(type: IdTagTypeEnum, { getState }: BaseQueryApi): RfidCardSchema[] | undefined {
  return getRfIdTags.select(type)(getState() as RootState).data;
}

function readTags(type: IdTagTypeEnum, { dispatch }: BaseQueryApi): Promise<RfidCardSchema[]> {
  return readAnew(getRfIdTags, type, dispatch);
}

async function readShown(
  id: Identifier,
  type: IdTagTypeEnum,
  shown: readonly (keyof TagValues)[],
  cache: BaseQueryApi,
) {
  const known = selectTags(type, cache) ?? [];
  const tags = await readBeneath(mobileSDK.rfid().getProfileRfids(type), known);
  const stored = tags.find((tag) => isSameId(tag.id, id));
  return Object.fromEntries(shown.map((name) => [name, stored?.[name]]));
}

function changeTags(
  type: IdTagTypeEnum,
  change: (tags: RfidCardSchema[]) => RfidCardSchema[],
  cache: BaseQueryApi,
) {
  const tags = selectTags(type, cache);
  if (tags) cache.dispatch(putAnswer(getRfIdTags, type, change(tags)));
}

const putTag = (tags: RfidCardSchema[], id: Identifier, changed: RfidCardSchema) =>
  tags.some((tag) => isSameId(tag.id, id))
    ? tags.map((tag) => (isSameId(tag.id, id) ? changed : tag))
    : [...tags, changed];
