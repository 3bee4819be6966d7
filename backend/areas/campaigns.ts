/*
 * Answers the calls about campaigns: lists, texts, a search through their items, bare statuses,
 * and the photos that stores send back. A status is not read from the record but worked out by
 * `statusOf` at the time of the call, so the lists and the decision on photos follow the same
 * clock. Calls that name a store pass `storeInView` or `storeFor` before they reply. Accepted
 * photos go into `state.passBacks`, from where the content call reads them again.
 */
import type { Campaign, PassBackDraft } from 'app/features/campaign/campaignService';
import { type Api, data, refuse, Stop } from '../api';
import { now } from '../clock';
import type { CampaignRecord } from '../seed/campaigns';
import type { State } from '../state';
import { storeFor, storeInView } from './stores';

const RUNNING = 3;

/**
 * `held` goes before the dates: 'draft' gives 1 and another value 5, whenever the campaign runs.
 * Otherwise both ends belong to the running time: from 1000 to 2000, the moment 999 gives 2, 1000
 * and 2000 give 3, and 2001 gives 4.
 */
function statusOf({ held, actStart, actEnd }: CampaignRecord) {
  if (held) return held === 'draft' ? 1 : 5;
  if (now() < Number(actStart)) return 2;
  return now() > Number(actEnd) ? 4 : RUNNING;
}

/**
 * `texts` and `held` stay behind; the texts have a call of their own.
 */
const published = (campaign: CampaignRecord): Campaign => {
  const { texts: _, held: __, ...shown } = campaign;
  return { ...shown, status: statusOf(campaign) };
};

/**
 * Ids from a path or query are text, so both sides are compared as text.
 */
const campaignOf = ({ campaigns }: State, id: unknown) =>
  campaigns.find(({ activityId }) => String(activityId) === String(id));

/** Why photos are not taken. */
function refusalOf(state: State, { activityId, images = [] }: PassBackDraft) {
  const campaign = campaignOf(state, activityId);
  if (!campaign) return '活动不存在';
  if (statusOf(campaign) !== RUNNING) return '活动未在进行中，不能回传';
  // One photo of both types is the least; an empty list is refused, further photos do no harm.
  const isWhole = (['full', 'other'] as const).every((type) => images.some((photo) => photo.type === type));
  return isWhole ? undefined : '请上传门店全景和其他照片';
}

export function addCampaigns(api: Api) {
  api.get('/api/vorn/dms/store/acts', ({ state, user, query }) => {
    storeInView(state, user, query.storeId, 'campaign_list');
    const all = state.campaigns.map(published);
    return data(query.status ? all.filter(({ status }) => String(status) === query.status) : all);
  });

  api.get('/api/vorn/item/activities/:id', ({ state, params }) => {
    const campaign = campaignOf(state, params.id);
    if (!campaign) throw new Stop(404, { message: '活动不存在' });
    return data(campaign.texts);
  });

  api.get('/api/vorn/dms/acts/search', ({ state, query: { activityId, searchWord = '' } }) => {
    const campaign = campaignOf(state, activityId);
    if (!campaign) return data(null);
    // A combination stays if its own name or one of its contents includes the word. An empty word
    // is part of any text and so keeps them all. Groups left without details drop out, and when no
    // group remains the reply is null instead of a campaign without items.
    const itemGroups = campaign.itemGroups
      .map(({ groupName, details = [] }) => ({
        groupName,
        details: details.filter(({ comboName, comboContent = [] }) =>
          [comboName, ...comboContent.map(({ name }) => name)].some((text) =>
            text.includes(searchWord.trim()),
          ),
        ),
      }))
      .filter(({ details }) => details.length > 0);
    return data(itemGroups.length ? { ...published(campaign), itemGroups } : null);
  });

  api.get('/api/vorn/dms/acts', ({ state, query }) => {
    // `ids` may be missing, stand once or be repeated; all three become a list.
    const ids = [query.ids ?? []].flat();
    return data(
      state.campaigns
        .filter(({ activityId }) => ids.includes(String(activityId)))
        .map((campaign) => ({ id: campaign.activityId, status: statusOf(campaign) })),
    );
  });

  api.get('/api/vorn/activities/back/content', ({ state, user, query }) => {
    storeFor(state, user, query.storeId, 'campaign_list');
    // The space keeps the two ids apart: without it, store 1 with activity 23 would equal store 12
    // with activity 3.
    return data(
      state.passBacks.filter(
        ({ storeId, activityId }) => `${storeId} ${activityId}` === `${query.storeId} ${query.activityId}`,
      ),
    );
  });

  api.post<PassBackDraft>('/api/vorn/activities/back', ({ state, user, body }) => {
    const { storeBasicDto } = storeFor(state, user, body.storeId, 'campaign_list');
    const refusal = refusalOf(state, body);
    if (refusal) return refuse(refusal);
    // The newest comes first. The store's id is taken from the store that was found, not from the
    // body.
    state.passBacks.unshift({
      activityId: Number(body.activityId),
      storeId: Number(storeBasicDto.id),
      backBy: user.realName,
      backDate: now(),
      images: body.images,
    });
    return data(true);
  });
}
