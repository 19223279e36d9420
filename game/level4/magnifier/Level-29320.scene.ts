// Night watch in a department store. Under four dust sheets stand dummies, and some have a heartbeat: the sale begins at eight. In the morning somebody wants to buy the one that snores.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;
const sheet = { bu: { icon: 'draw:dustSheet', color: 'white', at: 'feet', size: 590, dy: 14, z: 98 } } as const;

export default underGlass({
  id: 29320,
  name: '值夜班听见心跳',
  title: '听一听，哪个假人是真的',
  levelType: '真假',
  view: { at: [-20, -40], width: 680 },
  buttons: ['假人', '真人'],
  scale: 0.8,
  hasGlass: false,
  tools: { ting: ['icon:ear-with-hearing-aid', '助听器'], dianhua: ['icon:telephone-receiver', '电话'] },
  voice: 'man',
  bubbles: {
    talk1: { at: [-230, 110], voice: 'man' },
    talk2: { at: [60, 160], tail: 'right', voice: 'woman' },
    talk3: { at: [250, 150], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['', '小李，你今晚值夜班，好好干'],
    start2: ['talk1', '商场都关门了，谁在咚咚响'],
    wrong: ['talk1', '不对，他刚才冲我眨眼了吗'],
    wrong_2: ['talk1', '听岔了，刚才是我自己的心跳'],
    wrong_3: ['talk1', '我把假人请去喝茶了，它没喝'],
    lose: ['talk1', '天亮了，我跟模特聊了一夜'],
    win: ['talk1', '真的回家，假的站好，我眯一下'],
    win2: ['talk2', '这个假人会打呼，多少钱'],
    win3: ['talk3', '这个不卖，他值夜班'],
  },
  vain: {
    ...Object.fromEntries(
      ['spot111', 'spot211', 'spot311', 'spot411'].map(sheet => [sheet, ['talk1', '隔着布听不清，谁敢掀开'] as const]),
    ),
    tool_dianhua: ['talk1', '没人接，那我就放心了'],
  },
  checks: [
    {
      hello: ['talk1', '第一个，站得最直'],
      people: [
        {
          who: person('woman', {
            wears: 'evening',
            color: 'teal',
            skin: 'pale',
            acts: { animation: 'still' },
            slots: { zhong: { icon: 'alarm-clock', at: 'chest', size: 110, dy: 40, z: 90, hidden }, ...sheet },
          }),
          kept: person('woman', { wears: 'evening', color: 'teal', skin: 'pale' }),
          secrets: [
            { name: '布', at: 'all', by: 'up', hides: ['bu'], says: '吱呀' },
            {
              name: '胸口',
              at: 'chest',
              by: 'ting',
              deeper: true,
              shows: ['zhong'],
              act: ['still', 'neutral'],
              says: '滴答，滴答，叮铃铃',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '闹钟谁塞的，吓我一跳'],
    },
    {
      hello: ['talk1', '第二个，布在一鼓一鼓'],
      people: [
        {
          who: person('man', {
            wears: 'suit',
            color: 'orange',
            skin: 'pale',
            acts: { animation: 'still' },
            slots: { dan: { icon: 'label', at: 'handRight', size: 110, hidden }, ...sheet },
          }),
          kept: person('man', { wears: 'suit', color: 'orange', skin: 'pale' }),
          secrets: [
            {
              name: '布',
              at: 'all',
              by: 'up',
              hides: ['bu'],
              act: ['still', 'worried'],
              says: '我是塑料的，别看我',
            },
            {
              name: '胸口',
              at: 'chest',
              by: 'ting',
              deeper: true,
              shows: ['dan'],
              act: ['pray', 'shy'],
              says: '咚咚，明早八点半价，咚咚',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '排队去门口，前面有三百人'],
    },
    {
      hello: ['talk1', '第三个，脚边一堆鞋盒'],
      people: [
        {
          who: person('woman', {
            wears: 'sundress',
            color: 'pink',
            mood: 'asleep',
            acts: { animation: 'still' },
            slots: { xie: { icon: 'high-heeled-shoe', at: 'handLeft', size: 100, hidden }, ...sheet },
          }),
          kept: person('woman', { wears: 'sundress', color: 'pink', mood: 'asleep' }),
          secrets: [
            { name: '布', at: 'all', by: 'up', hides: ['bu'], says: '别抢我被子' },
            {
              name: '胸口',
              at: 'chest',
              by: 'ting',
              deeper: true,
              shows: ['xie'],
              act: ['sleep', 'asleep'],
              says: '呼，这双，要三十八码的，呼',
            },
            {
              name: '耳朵',
              at: 'face',
              by: 'dianhua',
              deeper: true,
              act: ['phone', 'happy'],
              says: '喂，老公，我在鞋那层，又睡着了',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '他在一楼也睡着了，抱着包'],
    },
    {
      hello: ['talk1', '最后一个，怎么有两个心跳'],
      people: [
        {
          who: person('man', {
            wears: 'trenchCoat',
            skin: 'pale',
            acts: { animation: 'still' },
            slots: { mao: { icon: 'cat', at: 'chest', size: 130, dy: 40, z: 90, hidden }, ...sheet },
          }),
          kept: person('man', { wears: 'trenchCoat', skin: 'pale' }),
          secrets: [
            { name: '布', at: 'all', by: 'up', hides: ['bu'], says: '嘎吱' },
            {
              name: '大衣',
              at: 'chest',
              by: 'ting',
              deeper: true,
              shows: ['mao'],
              act: ['still', 'neutral'],
              says: '喵，喵，呼噜噜',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '人是假的，猫是真的，跟我混吧'],
    },
  ],
  game: {
    place: picture(backdrop('shop', 'night')),
    mainSk: figure(
      person('policeman', {
        slots: { deng: { icon: 'flashlight', at: 'handRight', size: 90 } },
        acts: {
          animation: { motion: 'still', mood: 'scared' },
          at_win: { motion: 'nod', mood: 'sleepy' },
          at_win2: { motion: 'sleep', mood: 'asleep' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win2: figure(
      person('beauty', {
        wears: 'modern',
        color: 'pink',
        slots: { bao: { icon: 'shopping-bags', at: 'handRight', size: 110 } },
        acts: { animation: 'point' },
      }),
      {
        at: [30, -395],
        scale: 0.88,
        hidden,
      },
    ),
    after_win3: figure(person('maid', { acts: { animation: 'no' } }), { at: [260, -395], scale: 0.88, hidden }),
  },
});
