// A new teacher finds a question on the board every morning. Somebody in the class wants to know how strict he is. In the drawer lies the hat of the one before him.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 29586,
  name: '写在白板上的话',
  title: '镇住调皮的学生',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    shi_talk: { ...leftTalk('man', 130), who: 'shi' },
    sheng_talk: { ...rightTalk('boy', 60), who: 'sheng' },
  },
  asks: 'sheng_talk',
  replies: 'shi_talk',
  lines: {
    '10001': ['shi_talk', '谁在黑板上写，新老师好欺负'],
    '10002': ['sheng_talk', '同学们，自由活动，他哭了'],
    '10003': ['sheng_talk', '这帽子，你是校长的儿子'],
    '10003_2': ['shi_talk', '不，我是他爸，退休闲不住'],
  },
  steps: [
    {
      asks: '老师，不是我写的，是粉笔写的',
      replies: [
        ['粉笔请家长', '那请粉笔站起来，它哪只手写的', '它，它没有手，是我的手'],
        ['真的吗', '粉笔自己会写吗', '会，它还会写您名字'],
        ['那算了', '那就算了吧', '同学们，他真好欺负'],
      ],
    },
    {
      asks: '老师，我的作业被风吹走了',
      replies: [
        ['风交给我了', '巧了，风刚才交给我了，一个字没写', '啊，这风，还挺负责'],
        ['再写一份', '再写一份吧', '风还会来的'],
        ['哪阵风', '哪阵风', '左边来的那阵'],
      ],
    },
    {
      asks: '老师，他先动的手',
      replies: [
        ['那你先握手', '他先动手，那你先握手，谁松谁扫地', '他，他手心全是汗'],
        ['谁动的手', '谁先动的手', '他，他，他，还有他'],
        ['都站着', '都给我站着', '站着好，站着看得远'],
      ],
    },
    {
      asks: '老师，你到底凶不凶',
      replies: [
        ['很凶', '我很凶的', '看着像小白兔'],
        ['不凶', '我一点都不凶', '听见没，可以放心闹了'],
        ['你猜', '你猜猜看', '我猜你想家了'],
      ],
      deed: ['sheng_talk', '全，全体起立'],
      tips: '下滑打开抽屉，拖动帽子给老师',
    },
  ],
  game: {
    classroom: picture(backdrop('classroom')),
    zi: words('新老师好欺负', { letters: 34, color: '#ffffff' }, { at: [-10, 265] }),
    tou: area([210, 460], { at: [-185, -200] }),
    shi: figure(
      person('oldMan', {
        wears: 'suit',
        slots: { ...STRUCK, mao: { look: 'graduateHat', hidden: true }, glasses: { look: 'glasses' } },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    sheng: figure(person('schoolboy', { hair: 'messy', mood: 'smug', slots: STRUCK, acts: DUEL }), {
      at: [185, -465],
      scale: [-1.15, 1.15],
    }),
    imgNode: group({
      maozi_box: carried('icon:graduation-cap', { at: [0, -330], size: 110, hidden: true }),
      chouti_box: touched('nightstand', { stands: [0, -500], size: 150 }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
