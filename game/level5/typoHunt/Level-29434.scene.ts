// A swordsman writes a challenge on an empty stomach, and his rival takes it for an invitation to dinner. He brings the wine.
// The slips, read one after the other, invite him to a hotpot. What they fight for is missing.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  place: picture(backdrop('forest', 'evening')),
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
    '屹立，咦，我请你吃啥来着',
    '人人怕我，怕我去蹭饭',
    '为祸江湖，想锅想疯了',
    '头戴斗笠，翻过来能盛饭',
    '潇洒，肚子你先别叫',
    '未定，谁先饿倒谁输',
    '一把剑，咦，错字连着念真香',
  ],
  gaps: ['long1_touchBox_f29434:show_11'],
  gapTips: ['长按请吃后面的空格'],
  wrong: ['这个字没错，错的都长得像', '别点，再点我头晕', '不写了，直接去他家蹭饭'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'man' } },
  lines: {
    start: ['', '三天没吃饭了，帮我看看战书'],
    odd: ['', '最要紧的还空着，手抖没写上'],
    hold: ['', '按住别松，写到吃的我手抖'],
    show_11: ['', '十碗面，输了我就赖账'],
    end: ['talkEnd', '错字连着念，我请你吃火锅带酒来吧'],
    end2: ['talkEnd', '酒我带了，锅呢'],
  },
  messageAt: [-60, -470],
  element: {
    sword: picture('sword', { at: [220, -560], size: 150 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('forest', 'evening')) },
});
