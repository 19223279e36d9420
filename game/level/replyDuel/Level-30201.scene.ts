// He won't take her red packet, and has seven reasons. His hat takes it. It has been to and fro for years.

import { person } from '../../../art/index.ts';
import {
  AT_PEACE,
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 30201,
  name: '过年也要吵一架',
  title: '把红包送出去',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: { at: [0, -75], width: 750 },
  bubbles: {
    girl_talk: { ...leftTalk('woman'), who: 'girl' },
    boy_talk: { ...rightTalk('man'), mood: 'angry', who: 'boy' },
  },
  asks: 'boy_talk',
  replies: 'girl_talk',
  lines: {
    '10002': ['boy_talk', '哎，你怎么真拿回去了'],
    '10003': ['boy_talk', '行行，我收下，咦，这红包咋这么眼熟'],
    '10003_2': ['girl_talk', '去年你塞我的，今年还你'],
  },
  steps: [
    {
      asks: '不要不要，快拿回去',
      replies: [
        ['给你压岁', '不是给你花的，是给你压岁的'],
        ['那我拿走了', '那行，我拿回去了'],
        ['嫌少呀', '你是不是嫌少'],
      ],
    },
    {
      asks: '我都三十了，压什么岁',
      replies: [
        ['八十也是弟', '长到八十，你也是我弟'],
        ['是挺大的', '是挺大，都掉头发了'],
        ['那你给我', '那该你给我发了'],
      ],
    },
    {
      asks: '你挣钱不容易，这红包都磨毛了',
      replies: [
        ['图个吉利', '没多少，就图个吉利'],
        ['是不容易', '是不容易，这月房租还没交'],
        ['比你容易', '再不容易，也比你强'],
      ],
    },
    {
      asks: '那我也得给你包一个',
      replies: [
        ['先收我的', '行，你先收我的，再包给我'],
        ['那包大点', '行，那你包个大点的'],
        ['包三个', '那你包三个，凑个吉利'],
      ],
    },
    {
      asks: '你再塞，我可就生气了',
      replies: [
        ['我先生气', '你不拿着，我先生气'],
        ['那不塞了', '别生气，我不塞了'],
        ['气大伤身', '大过年的，气大伤身'],
      ],
    },
    {
      asks: '我数到三，你给我装回去',
      replies: [
        ['我数到二', '我数到二，你给我拿着'],
        ['装好了', '好好好，装回去了'],
        ['你数吧', '你数吧，数完我再走'],
      ],
    },
    {
      asks: '你看，口袋都缝死了，就头上宽敞',
      replies: [
        ['下次再给', '那下次你穿有口袋的'],
        ['塞你鞋里', '那塞你鞋里'],
        ['扫码吧', '那你扫我一下'],
      ],
      deed: '你帽子里有地方，我走了',
      tips: '上滑她的衣兜，拖动红包给弟弟',
    },
  ],
  game: {
    hall: picture(backdrop('hallway')),
    couplet: picture('couplet', { at: [0, 60], size: 300 }),
    girl: figure(
      person('woman', {
        wears: 'trenchCoat',
        slots: {
          ...STRUCK,
          scarf: { look: 'scarf', color: 'red' },
          doudai: { icon: 'red-envelope', at: 'chest', size: 64, dx: 42, dy: 120, turn: 14 },
        },
        acts: { ...DUEL, animation3: AT_PEACE, runs: { motion: 'run', mood: 'joy' } },
      }),
      ON_LEFT,
    ),
    boy: figure(
      person('man', {
        color: 'orange',
        slots: {
          ...STRUCK,
          hat: { look: 'beanieHat', color: 'blue' },
          na: { icon: 'red-envelope', at: 'handLeft', size: 100, hidden: true },
          hongbao: { icon: 'red-envelope', at: 'head', size: 100, dy: 30, z: 99, hidden: true },
        },
        acts: {
          ...DUEL,
          animation3: { motion: 'still', mood: 'shocked' },
          at_10002: { motion: 'talk', mood: 'shocked' },
        },
      }),
      ON_RIGHT,
    ),
    imgNode: group({
      slideBox_1: touched([290, 330], { at: [-150, -210] }),
      moveBox_1: carried('icon:red-envelope', { at: [-100, -225], size: 120, hidden: true }),
    }),
    checkArea: area([220, 560], { at: [185, -180] }),
    bars: quarrelBars('我', '弟弟'),
  },
});
