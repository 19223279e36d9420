// A farmer has a brush whose words come true. He wants an ox, a horse and a dog,
// and gets a snail, a hippo and a hot dog. A swan and a vole would come true as well, but then the penguin and the kangaroo
// are left without their other half. The octopus has brought in the harvest when the "ox" arrives.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const icon = (name: string) => picture(`icon:${name}`, { at: [0, 4], size: 140 });

const BRUSH = { icon: 'draw:writingBrush', at: 'handRight', size: 130 } as const;
const farmer = person('farmer', {
  mood: 'shocked',
  slots: { brush: BRUSH },
});

export default wordHalvesScene({
  id: 30879,
  name: '字一碰就成真',
  title: '拼出十二头牲口',
  levelType: '搞笑',
  view: {
    at: [0, 0],
    width: 700,
    of: {
      farm: picture(backdrop('meadow')),
      farmer: figure(farmer, { at: [-180, -360] }),
      snail: picture('icon:snail', { at: [120, -40], size: 260 }),
    },
  },
  teller: 'man',
  who: farmer,
  holds: { brush: picture('writingBrush', { at: [56, -4], size: 76 }) },
  endPage: {
    farmer: figure(person('farmer', { mood: 'joy', slots: { brush: BRUSH } }), { at: [-190, -290] }),
    stack1: picture('haystack', { stands: [22, -60], size: 150 }),
    stack2: picture('haystack', { stands: [240, -40], size: 210 }),
    octopus: picture('icon:octopus', { at: [120, -130], size: 230 }),
    sickle1: group({ sickle: picture(shadowless('sickle'), { size: 90 }) }, { at: [-16, -135], scale: [-1, 1] }),
    sickle2: picture(shadowless('sickle'), { at: [256, -135], size: 90 }),
    ox: picture('icon:snail', { at: [322, -196], size: 74 }),
  },
  bubbles: { talkEnd: { at: [-150, 196], who: 'farmer' } },
  near: 120,
  turns: true,
  lines: {
    start: ['', '神笔写的字，拖到一块就活，先来头牛'],
    no: ['', '写出来个四不像，擦了'],
    天鹅: ['', '鹅许人了，那位礼服都穿好了'],
    田鼠: ['', '鼠让人揣兜里了，掏不出来'],
    天狗: ['', '狗别动，那是我早饭'],
    天马: ['', '马下水了，喊不上来'],
    天龙: ['', '龙不上天，专门吓唬人'],
    火龙: ['', '龙不喷火，专门吓唬人'],
    河鱼: ['', '鱼手太多，下河老打架'],
    end: ['talkEnd', '地收完了，牛才到，问几点下班'],
  },
  list: [
    ['天', '牛', { animal0: icon('beetle') }, '牛在天上飞，犁咋套呀'],
    ['河', '马', { animal1: icon('hippopotamus') }, '马来了，谁先上去骑一下'],
    ['田', '鸡', { animal2: icon('frog') }, '鸡是鸡，就是光跳不下蛋'],
    ['热', '狗', { animal3: icon('hot-dog') }, '说好看门的，看着看着就饿了'],
    ['火', '鸡', { animal4: icon('turkey') }, '这么大只鸡，蛋得用脸盆接'],
    ['袋', '鼠', { animal5: icon('kangaroo') }, '这老鼠，猫见了先鞠躬'],
    ['企', '鹅', { animal6: icon('penguin') }, '鹅来了，进门先问空调在哪'],
    ['熊', '猫', { animal7: icon('panda') }, '让它抓老鼠，它说先上竹子'],
    ['蜗', '牛', { animal8: icon('snail') }, '牛是牛，耕完地得明年了'],
    ['章', '鱼', { animal9: icon('octopus') }, '这条好，八只手能收麦子'],
    ['壁', '虎', { animal10: icon('lizard') }, '老虎来了，还没我拖鞋大'],
    ['恐', '龙', { animal11: icon('t-rex') }, '龙也来了，大家先进屋'],
  ],
  game: {
    farm: picture(backdrop('meadow')),
  },
});
