import type { Person } from '../areas/users';
import { idCopy } from './identity';

/** A store of a dealer's network, whether or not anybody signs in there. */
export interface NetworkStore {
  id: number;
  name: string;
  /** The account whose network it belongs to. */
  dealerId: number;
  /** The account itself, or a dealer that buys from it. */
  companyId: number;
  city: string;
  region: string;
  street: string;
  /** Values of the dictionaries STORE_TYPE and STORE_CHANNEL_TYPE. */
  type: number;
  channelType: number;
  level: number;
  status: number;
  createdAt: string;
}

/** Somebody who works in a store, whether or not they ever sign in. */
type StorePerson = Pick<Person, 'userId' | 'realName' | 'phone' | 'profile' | 'jobs'>;

/** The dealer accounts with stores. */
const [main, branch] = [301, 302];

/** Names with where they are and whose they are. */
const places: [name: string, region: string, street: string, companyId: number][] = [
  ['滨江龙湖天街店', '滨江区', '江汉路1515号二楼B06', main],
  ['城西银泰店', '拱墅区', '丰潭路380号三楼', main],
  ['萧山第六空间店', '萧山区', '市心北路288号一楼A21', main],
  ['下沙金沙湖店', '钱塘区', '金沙大道97号', main],
  ['富阳桂花路店', '富阳区', '桂花西路76号', 351],
  ['富阳东方茂店', '富阳区', '江滨西大道28号二楼', 351],
  ['临安钱王店', '临安区', '钱王大街412号', 352],
  ['临安家装体验馆', '临安区', '农林大路15号', 352],
  ['桐庐迎春店', '桐庐县', '迎春南路205号', 353],
  ['桐庐立山国际店', '桐庐县', '迎春南路63号', 353],
  ['建德新安店', '建德市', '新安东路88号', 354],
  ['淳安千岛湖店', '淳安县', '环湖北路19号', 355],
  ['萧山南站店', '萧山区', '市心中路1033号', 356],
  ['瓜沥镇专卖店', '萧山区', '航坞路212号', 356],
  ['余杭未来科技城店', '余杭区', '良睦路999号乐佳国际一楼', 357],
  ['临平东湖店', '临平区', '东湖中路57号', 358],
  ['鄞州万达店', '鄞州区', '四明中路999号一楼', branch],
  ['慈溪浒山店', '慈溪市', '青少年宫南路120号', 361],
];

/** Open, as a rule; others are being built, built anew, rejected or closed. */
const statuses = [2, 2, 4, 2, 2, 1, 2, 2, 2, -1, 2, 2, 2, 3, 2, 3];

export const networkStores: NetworkStore[] = places.map(([name, region, street, companyId], number) => {
  const dealerId = number < 16 ? main : branch;
  return {
    id: 521 + number,
    name,
    dealerId,
    companyId,
    city: dealerId === main ? '杭州市' : '宁波市',
    region,
    street,
    type: 1 + (number % 4),
    channelType: 1 + ((number * 3) % 5),
    level: companyId === dealerId ? 1 : 2,
    status: statuses[number % statuses.length] as number,
    createdAt: `${2018 + (number % 7)}-0${1 + (number % 9)}-${10 + number}`,
  };
});

const surnames = '陈林王徐沈方叶汪俞蒋姚岑金童楼章毛胡葛施';
const givenNames =
  '佳怡 文斌 晓丽 海燕 俊杰 美芳 志明 雪琴 永强 思思 伟民 小芬 立群 春花 晨阳 丹丹 国平 玲玲'.split(' ');
const women = /[怡丽燕芳琴思芬花丹玲]$/;
const roles = ['shopower', 'clerk', 'admin', 'clerk'] as const;

/** A keeper for each store, with one to three others. */
export const networkPeople: StorePerson[] = networkStores.flatMap((store, shop) =>
  roles.slice(0, 2 + (shop % 3)).map((role, place) => {
    const number = shop * 4 + place;
    const name = `${surnames[(number * 3) % surnames.length]}${givenNames[(number * 5) % givenNames.length]}`;
    const gender = women.test(name) ? 0 : 1;
    const born = `${1975 + ((number * 3) % 24)}-${String(1 + (number % 12)).padStart(2, '0')}-${10 + (number % 18)}`;
    return {
      userId: 5001 + number,
      realName: name,
      phone: String(13_656_600_000 + number * 7919),
      jobs: [
        {
          storeId: store.id,
          role,
          joinDate: `${2021 + (number % 4)}-0${1 + (number % 9)}-15`,
          isFrozen: store.status === 3,
        },
      ],
      profile: {
        gender,
        birthday: born,
        idNumber: `330106${born.replaceAll('-', '')}${200 + number * 2 + gender}${number % 10}`,
        province: '浙江省',
        city: store.city,
        region: store.region,
        address: `${store.street.replace(/\d.*/, '')}${30 + number}号${1 + (number % 12)}幢${2 + (number % 9)}01室`,
        emergencyContact: `${name[0]}建国`,
        emergencyContactMobile: String(13_588_100_000 + number * 6133),
        emergencyContactType: String(number % 3),
        idCopyFront: idCopy('front', name),
        idCopyBack: number % 7 ? idCopy('back', name) : null,
      },
    };
  }),
);
