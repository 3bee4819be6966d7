/*
 * Answers with settings and lists that are the same for everybody: sample pictures, the sale
 * price's range, dictionaries, business categories and regions. The handlers read no state and
 * build their replies from constants and seed data.
 */
import { type Api, data, ok, pictureUrl } from '../api';
import { businessCategories, dictionaries } from '../seed/dictionaries';
import { regionTree } from '../seed/regions';

/** The percentage that a sale price may lie from the retail price. */
const SALE_FLOAT = 20;

/**
 * Lets a call through without a signed-in user. Only the carousel is registered with it; the
 * others answer 401 without a session.
 */
const open = { open: true };

export function addConfig(api: Api) {
  // The app's own pictures show while there are none.
  api.get('/api/admin/mobile/config/app_config_carousel', () => ok({ appCarouselImg: [] }), open);
  api.get('/api/admin/mobile/config/app_config_new_on_sample', () =>
    ok({
      newOnSampleImg: ['全景', '左侧', '右侧'].map((side) => samplePhoto('样机区', side)),
      storeSampleImg: ['门头', '店内'].map((side) => samplePhoto('门店', side)),
    }),
  );
  api.get('/api/admin/mobile/config/app_config_sale_float', () => ok({ storeSaleFloat: SALE_FLOAT }));
  api.get('/api/zell/dict/column/list_by_type_code', ({ query }) => {
    // One code or several may be asked for. Each gets an entry, and an unknown code an empty list,
    // so the app finds a list under whatever it asked for.
    const codes = [query.typeCodeList ?? []].flat();
    return ok(Object.fromEntries(codes.map((code) => [code, dictionaries[code] ?? []])));
  });
  api.get('/api/vorn/business/all', () => ok(businessCategories.map((businessType) => ({ businessType }))));
  api.get('/api/getAddress', () => data(regionTree()));
}

/** Stands for the photo that shows how a photo should look. */
function samplePhoto(place: string, side: string) {
  // The drawing travels inside the address, so no picture file has to be served. `place` and
  // `side` form the caption: 门店 and 门头 give 门店门头照示例.
  const picture =
    '<svg xmlns="http://www.w3.org/2000/svg" width="600" height="450" viewBox="0 0 600 450">' +
    '<rect width="600" height="450" fill="#efe8dc"/><rect y="350" width="600" height="100" fill="#d8ccb8"/>' +
    '<rect x="70" y="70" width="460" height="56" rx="4" fill="#8c6d31"/>' +
    '<rect x="70" y="126" width="460" height="224" fill="#fbf8f2"/>' +
    '<g fill="#c9b893"><rect x="100" y="230" width="110" height="120"/><rect x="245" y="200" width="110" height="150"/>' +
    '<rect x="390" y="230" width="110" height="120"/></g>' +
    '<g font-family="sans-serif" text-anchor="middle"><text x="300" y="108" font-size="28" fill="#fff">柯洛</text>' +
    `<text x="300" y="412" font-size="26" fill="#6b5326">${place}${side}照示例</text></g></svg>`;
  return { url: pictureUrl(picture) };
}
