// He has written her a letter, and a single stroke turns it into an insult. He posts
// it when he thinks that it is right. What he put right, read one after the other, tells who has really written it.

import { drawIcon, drawing, person } from '../../../art/index.ts';
import { backdrop, button, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

/** As pink as the letter says. */
const pinkLetter = drawing(() =>
  drawIcon('love-letter')
    .svg()
    .replace(/#e1d8ec/gi, '#ffc2da')
    .replace(/#b4acbc/gi, '#e878a6'),
);
const reader = {
  wears: 'sundress',
  slots: { letter: { icon: pinkLetter, at: 'handLeft', size: 110 } },
} as const;
const ending = {
  park: picture(backdrop('park')),
  jiesuan_nan: figure(
    person('man', {
      wears: 'suit',
      mood: 'shy',
      acts: {
        animation: 'still',
        at_win: { motion: 'happy', mood: 'happy' },
        at_lose: { motion: 'talk', mood: 'smug' },
      },
    }),
    { at: [-170, -480] },
  ),
  jiesuan_nv: figure(
    person('woman', {
      ...reader,
      mood: 'shy',
      acts: {
        animation: 'still',
        at_win2: { motion: 'talk', view: 'left', mood: 'happy' },
        at_win3: { motion: 'happy', mood: 'happy' },
        at_lose2: { motion: 'talk', view: 'left', mood: 'angry' },
        at_lose3: { motion: 'scratch', mood: 'worried' },
      },
    }),
    { at: [170, -480] },
  ),
};

export default typoHuntScene({
  id: 29605,
  ownCues: ['lose3'],
  name: '这信不能寄',
  title: '改好情书再寄出去',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '亲爱的小丽',
    '【还→这】几天我吃不下饭。信【风→封】是粉色的，挑了一天。',
    '请你一定相【亲→信】我，你【足→是】最好看的人。',
    '等我攒够钱，你就嫁给【他→我】。我【骂→妈】天天夸你，我想天天【绑→帮】你。',
    '你要是想【找→我】，就早点回信。',
    '这几句我【泻→写】了三天。',
    '永远爱你【得→的】小明',
  ],
  says: [
    '这几天，我妈也没睡好',
    '信封，颜色是我妈挑的',
    '相信我，相亲是上个月的事',
    '是最好看的，我妈也说是',
    '嫁给我，他是谁',
    '我妈夸你，没骂，真没骂',
    '帮你，绳子是捆行李的',
    '想我，别找了，我在家',
    '写了三天，肚子好好的',
    '你的小明，真是我自己写的',
  ],
  wrong: ['这个字没错，错的会吓着她', '也没错，别删我的真心', '不寄了，我还是打电话吧'],
  elsewhere: ['点击“寄出”', 0],
  vain: { heart: ['', '不寄不行，信封我妈都粘好了'], mapLayer: ['', '红字改好了，别连着念'] },
  bubbles: {
    talkMan: { at: [-150, 60], who: 'jiesuan_nan', tail: 'left' },
    talkEnd: { at: [150, 60], who: 'jiesuan_nv', tail: 'right' },
  },
  lines: {
    start: ['', '上封没检查就寄了，这封可不能错'],
    ready: ['', '没错字了，妈，能寄了吧'],
    submit: ['', '寄出去咯，她收到了'],
    win: ['talkMan', '一个错字都没有，感动吧'],
    win2: ['talkEnd', '感动，替我谢谢阿姨'],
    win3: ['talkEnd', '那我是嫁给你，还是嫁给阿姨'],
    lose: ['talkMan', '写得好吧，我检查了三遍'],
    lose2: ['talkEnd', '字都不认识，还想认识我'],
  },
  messageAt: [-60, -470],
  element: {
    heart: picture(pinkLetter, { at: [250, -560], size: 110 }),
  },
  endPage: ending,
  game: {
    place: picture(backdrop('bedroom', 'night')),
    herHome: picture(backdrop('livingRoom', 'evening'), { hidden: true }),
    nv: figure(person('woman', { ...reader, mood: 'happy', acts: { animation2: 'still' } }), {
      at: [0, -420],
      hidden: true,
    }),
    okBtn: button('寄出', [230, 92], { at: [0, -575] }),
  },
});
