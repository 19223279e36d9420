// A silent film has lost its titles, and she finds a line for each picture. The last picture shows the cinema: everybody sleeps.

import { type BackdropName, drawProp, drawUi, person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  window,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';

const GROUND = -132;
const shot = (place: BackdropName, things: Items, hidden = true) =>
  window(
    [560, 330],
    { ground: group({ wall: picture(backdrop(place, 'creepy')) }, { at: [0, 130], scale: 0.78 }), ...things },
    { hidden },
  );
const small = (who: ReturnType<typeof person>, x: number, scale = 0.5) => figure(who, { at: [x, GROUND], scale });

const robbery = {
  thief: small(person('thief', { slots: { box: { icon: 'draw:safe', at: 'handRight', size: 130 } } }), -110),
  dog: picture(drawProp('dog', { mood: 'happy' }), { stands: [130, GROUND], size: 140 }),
};

export default conversation({
  id: 28875,
  name: '看图配台词',
  title: '给老电影配对台词',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: {
    at: [0, 0],
    width: 700,
    of: {
      cinema0: picture(backdrop('room', 'night')),
      frame0: picture(drawUi('card', 610, 380)),
      shot0: shot('street', robbery, false),
    },
  },
  messageAt: [0, -42],
  bubbles: {
    nv_talk: { at: [-200, -175], voice: 'woman', who: 'nv' },
    lao_talk: { at: [205, -175], tail: 'right', voice: 'oldMan', who: 'lao' },
  },
  asks: 'lao_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['lao_talk', '默片的字幕丢了，你来配，得好笑'],
    '10002': ['lao_talk', '观众退票了，还往我脸上扔瓜子'],
    '10003': ['lao_talk', '这部是我年轻时拍的，怎么样'],
    '10003_2': ['nv_talk', '大爷，您先擦擦口水'],
  },
  steps: [
    {
      asks: '他跪着，她转过身去',
      replies: [
        ['鞋带先系好', '你先把鞋带系好，再求婚', '对，他鞋带真开了'],
        ['今晚吃什么', '今晚吃什么呀', '跪着问这个吗'],
        ['天气不错', '今天天气不错', '不错，那她哭什么'],
      ],
    },
    {
      asks: '小偷抱着钱箱，狗跟在后面',
      replies: [
        ['别送了', '别送了，真别送了，到这儿就行', '哈哈，狗还挺客气'],
        ['抓小偷', '抓小偷呀', '狗正抓着呢，用你说'],
        ['这狗真小', '这狗真小', '你看电影看狗呀'],
      ],
    },
    {
      asks: '医生举着大锤子，病人跳起来',
      replies: [
        ['我好了', '大夫我好了，一点都不疼了', '哈哈，治得真快'],
        ['哪里疼', '请问哪里疼', '你没看见锤子吗'],
        ['打针吗', '要打针吗', '比打针大多了'],
      ],
    },
    {
      asks: '最后一个，一屋子人，都张着嘴',
      replies: [
        ['电影太好看', '嘘，他们梦里还在看', '噗，这拍的不就是我们影院吗'],
        ['在唱歌', '他们在唱歌', '唱歌还流口水'],
        ['牙疼', '他们都牙疼', '那得找刚才那个医生'],
      ],
    },
  ],
  game: {
    cinema: picture(backdrop('room', 'night')),
    frame: picture(drawUi('card', 610, 380), { at: [0, 195] }),
    img: group(
      {
        p1: shot('park', {
          he: small(
            person('man', {
              wears: 'suit',
              pose: 'kneel',
              mood: 'love',
              slots: { rose: { icon: 'rose', at: 'handRight', size: 90 } },
            }),
            -90,
          ),
          she: small(person('woman', { wears: 'evening', view: 'back' }), 90),
        }),
        p2: shot('street', robbery),
        p3: shot('hospital', {
          doctor: small(
            person('doctor', { mood: 'happy', slots: { hammer: { icon: 'hammer', at: 'handRight', size: 170 } } }),
            -110,
          ),
          man: small(person('man', { wears: 'pyjamas', mood: 'shocked' }), 120, 0.48),
        }),
        p4: shot('room', {
          a: small(person('man', { pose: 'sit', mood: 'asleep' }), -190),
          b: small(person('oldWoman', { pose: 'sit', mood: 'asleep' }), -65),
          c: small(person('woman', { pose: 'sit', mood: 'asleep' }), 65),
          d: small(person('oldMan', { pose: 'sit', mood: 'asleep' }), 190),
        }),
      },
      { at: [0, 195] },
    ),
    nv: figure(
      person('woman', {
        wears: 'casual',
        hair: 'ponytail',
        slots: { ...STRUCK, mic: { icon: 'microphone', at: 'handRight', size: 90 } },
        acts: DUEL,
      }),
      { at: [-200, -480], scale: 0.6 },
    ),
    lao: figure(person('oldMan', { slots: STRUCK, acts: DUEL }), { at: [205, -480], scale: 0.6 }),
    hearts: hearts(3, [0, 410]),
  },
});
