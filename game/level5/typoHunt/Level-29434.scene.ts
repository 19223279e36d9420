// A swordsman writes a challenge on an empty stomach, and his rival takes it for an invitation to dinner. He brings the wine.
// The slips, read one after the other, invite him to a hotpot.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, shadowless, words } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

/** The letters that he strikes out fall on a strip of paper, each to its place. */
const STRUCK = '我请你吃火锅带酒来吧';
const strip = drawing(
  () =>
    rect(-232, -34, 464, 68, '#d9b98a', 8) +
    rect(-227, -29, 454, 58, '#fffdf4', 6) +
    [...STRUCK].map((_, i) => rect(i * 44 - 214, 20, 32, 3, '#d9c9a8')).join(''),
);
const letter = (i: number, hidden = false) =>
  words(STRUCK[i]!, { letters: 40, color: '#e0364a' }, { at: [i * 44 - 198, 0], hidden });

const ending = {
  place: picture(backdrop('forest')),
  one: figure(
    person('scholar', {
      color: 'sky',
      mood: 'hungry',
      slots: { hat: { look: 'strawHat' }, sword: { icon: 'draw:sword', at: 'handRight', size: 190 } },
      acts: { animation: 'lookAround' },
    }),
    { at: [-170, -480] },
  ),
  two: figure(
    person('scholar', {
      color: 'plum',
      mood: 'happy',
      slots: { hat: { look: 'strawHat' }, wine: { icon: 'draw:wineJar', at: 'handLeft', size: 120 } },
      acts: { animation: 'wave' },
    }),
    { at: [170, -480] },
  ),
};

export default typoHuntScene({
  id: 29434,
  name: '大侠饿了三天',
  title: '改好大侠的战书',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '战书',
    '【我→找】了你三年，鞋都跑烂了。江湖无【请→情】，你竟敢自【你→称】第一。',
    '我在山顶【吃→屹】立三天，【火→人】人都怕我。你休想再为【锅→祸】江湖。',
    '明日午时，我头【带→戴】斗笠，一身潇【酒→洒】。胜负【来→未】定，全凭一【吧→把】好剑。',
    '输的人请吃【□→十碗面】。',
  ],
  says: [
    '找了三年，饭点一回没赶上',
    '无情，连口汤都不留',
    '自称第一，我只想称二斤肉',
    '屹立三天，腿都细成筷子了',
    '人人怕我，怕我去蹭饭',
    '为祸江湖，想锅想疯了',
    '头戴斗笠，翻过来能盛饭',
    '潇洒，肚子你先别叫',
    '未定，谁先饿倒谁输',
    '一把剑，当了够吃三顿',
  ],
  gaps: ['long1_touchBox_f29434:show_11'],
  gapTips: ['长按“请吃”后面的空格'],
  wrong: ['这个字没错，错的都长得像', '别点，再点我头晕', '不写了，直接去他家蹭饭'],
  bubbles: {
    talkEnd: { at: [150, 60], who: 'two', tail: 'right' },
    talkOne: { at: [-150, 60], who: 'one' },
  },
  lines: {
    start: ['', '三天没吃饭了，帮我看看战书'],
    odd: ['', '就差这句，手抖，得按住了写'],
    hold: ['', '按住别松，写到吃的我手抖'],
    show_11: ['', '十碗面，输了我就赖账'],
    end: ['talkEnd', '这么客气，酒我带来了'],
    end2: ['talkOne', '我写的是战书'],
    end3: ['talkEnd', '你的手比你老实，锅呢'],
  },
  messageAt: [-60, -470],
  element: {
    sword: picture(shadowless('sword'), { at: [250, -575], size: 150, angle: -45 }),
  },
  endPage: {
    ...ending,
    struck: group(
      { strip: picture(strip), ...Object.fromEntries([...STRUCK].map((_, i) => [`struck${i}`, letter(i)])) },
      { at: [0, -575] },
    ),
  },
  game: {
    place: picture(backdrop('forest', 'evening')),
    scrap: group(
      {
        paper: picture(strip),
        ...Object.fromEntries([...STRUCK].map((_, i) => [`after_click_${i + 1}`, letter(i, true)])),
      },
      { at: [-110, -575] },
    ),
  },
});
