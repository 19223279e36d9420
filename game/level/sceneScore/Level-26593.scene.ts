// A company hires people only, and a priest at the door looks for monsters. Whoever is tired enough is let in.

import { byItself, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, makeOverScene, touched } from './makeOver.scene.ts';

const hidden = true;
const SHIRT = { color: 'sky', sleeve: 'long', collar: 'white', tie: 'navy' } as const;
const FEW = { hair: 'balding', color: 'black' } as const;

const monster = person('man', {
  skin: 'green',
  wears: 'nothing',
  shoes: 'none',
  mood: 'happy',
  hair: 'none',
  slots: {
    guike: { look: 'shell' },
    jiao: { look: 'devilHornsHat' },
    zhijia: { look: 'longNails' },
    yaoqun: { wear: 'skirt', color: 'orange', length: 0.3 },
    fu: { look: 'talisman', hidden },
  },
  acts: {
    animation2: { motion: 'faint', mood: 'dizzy', shows: ['fu'] },
    leng: { motion: 'phone', mood: 'shocked' },
    buzhuang: { motion: 'handsOnHips', mood: 'bored' },
  },
});
const priest = person('scholar', {
  color: 'gold',
  slots: {
    beard: { look: 'longBeard' },
    jing: { icon: 'draw:mirror', at: 'handLeft', size: 100 },
    fu: { icon: 'draw:talisman', at: 'handRight', size: 110, hidden },
  },
  acts: {
    animation2: { motion: 'lookAround', mood: 'bored' },
    hao: { motion: 'nod', mood: 'happy' },
    huai: { motion: 'no', mood: 'angry' },
    animation3: { motion: 'wave', mood: 'happy' },
    animation4: { motion: 'laugh', mood: 'smug' },
    animation5: { motion: 'slap', mood: 'angry', shows: ['fu'], hides: ['jing'] },
  },
});

export default makeOverScene({
  id: 26593,
  name: '妖怪装人指南',
  title: '把妖怪装成人',
  TimerNum: 150,
  levelType: '变美',
  who: 'guiren',
  speaks: 'guiren_talk',
  view: { at: [0, -20], width: 740 },
  bubbles: {
    guiren_talk: { at: [-130, 200], voice: 'monster' },
    daoshi_talk: { at: [215, 128], tail: 'right', voice: 'oldMan' },
  },
  vain: {
    daoshi_box: ['daoshi_talk', '别套近乎，站那儿让我看看'],
    guike: ['guiren_talk', '壳归第五条管，过时不候'],
  },
  lines: {
    '10001': ['daoshi_talk', '公司只招人，妖怪一律不要'],
    '10002': ['daoshi_talk', '我守门八年，一个没看走眼'],
    '10003': ['guiren_talk', '我有指南，七步就能装成人'],
    win: ['daoshi_talk', '脸都绿了，一看就是上过班的'],
    win2: ['guiren_talk', '录取了，通知我今晚加班'],
    win3: ['guiren_talk', '算了，我还是当妖怪吧'],
    no_15: ['guiren_talk', '壳还背着呢，扣子快崩了'],
    lose: ['daoshi_talk', '你这样的，我一天抓八个'],
    shell: ['daoshi_talk', '背上那么大个壳，当我瞎呀'],
    shell2: ['daoshi_talk', '回去先卸壳，再穿衬衫'],
    lose2: ['daoshi_talk', '回去把指南看完再来'],
  },
  extras: [{ id: 15, says: ['guiren_talk', '背了八百年，总算能躺平了'] }],
  steps: [
    {
      asks: '指南第一条，人头上不长角',
      hides: ['jiao'],
      cards: {
        juzi: ['锯子', 'icon:carpentry-saw', '锯完了，头轻得想飘'],
        lujiao: ['鹿角', 'antler', '一对没藏住，又来一对', [{ look: 'devilHornsHat' }, { look: 'antlersHat' }]],
        lifumao: [
          '礼帽',
          byItself({ look: 'topHat' }),
          '坏了，墙上写着进门脱帽',
          [{ look: 'devilHornsHat' }, { look: 'topHat' }],
        ],
      },
    },
    {
      asks: '第二条，人眼底下都挂俩包',
      cards: {
        aoye: ['熬夜', 'icon:crescent-moon', '熬了一宿，果然像个人了', { look: 'eyeBags' }],
        gongwenbao: [
          '公文包',
          'icon:briefcase',
          '挂是挂上了，路看不见了',
          { icon: 'briefcase', at: 'face', size: 84, dy: -34, z: 96 },
        ],
        baozi: ['包子', 'filledBun', '是两个包，就是有点烫脸', { look: 'puffyCheeks' }],
      },
    },
    {
      asks: '第三条，人的爪子不带尖',
      hides: ['zhijia'],
      cards: {
        zhijiadao: ['指甲刀', 'nailClippers', '剪下来的，够当八把叉子'],
        zhijiayou: [
          '指甲油',
          'icon:nail-polish',
          '红爪子，更像刚吃过人',
          [
            { look: 'longNails', color: 'red' },
            { icon: 'sparkles', at: 'handLeft', size: 60 },
          ],
        ],
        shoutao: ['手套', 'gloves', '进门得摘，一摘又是五把叉子', { look: 'longNails' }],
      },
    },
    {
      asks: '第四条，人的脚不能太舒服',
      cards: {
        pixie: ['皮鞋', 'icon:mans-shoe', '磨脚，难怪人都不爱上班', { shoes: 'loafers', color: 'brown' }],
        yundongxie: ['运动鞋', 'icon:running-shoe', '太舒服了，我都想跑回家', { shoes: 'sneakers', color: 'grey' }],
        tuoxie: ['拖鞋', 'slippers', '一点不疼，像是来度假的', { shoes: 'slippers', color: 'pink' }],
      },
    },
    {
      asks: '第五条，领子要硬，房子别背身上',
      tips: '拖开背上的龟壳，|选“衬衫”',
      after: [15],
      hides: ['yaoqun'],
      cards: {
        chenshan: [
          '衬衫',
          outfit('top', SHIRT),
          '勒得喘不过气，这下对味了',
          [
            { wear: 'top', ...SHIRT },
            { wear: 'trousers', color: 'navy' },
          ],
        ],
        daopao: [
          '道袍',
          outfit('scholar', { color: 'gold' }),
          '穿他的衣服骗他，我真聪明',
          { wear: 'scholar', color: 'gold' },
        ],
        hupi: [
          '虎皮',
          'tigerSkirt',
          '妖怪才穿这个，哦，我就是',
          { icon: 'draw:tigerSkirt', at: 'chest', size: 130, dy: 70 },
        ],
      },
    },
    {
      asks: '第六条，人有头发，但是不多',
      cards: {
        jigen: ['几根头发', byItself(FEW), '省着用到退休，咦，脸还绿着', FEW],
        baozha: [
          '爆炸头',
          byItself({ hair: 'curly', color: 'black' }),
          '这么多，一看就没交过房租',
          { hair: 'curly', color: 'black' },
        ],
        guangtou: ['一根不剩', 'icon:egg', '不多，不是没有，没有那是老板', { icon: 'sparkles', at: 'head', size: 80 }],
      },
    },
    {
      asks: '最后一条，一响就头疼，不响又心慌',
      cards: {
        shouji: [
          '手机',
          'icon:mobile-phone',
          '放不下来，它是不是会法术',
          { icon: 'mobile-phone', at: 'handRight', size: 90 },
        ],
        guo: ['铁锅', 'pan', '人上班是背锅，不是拿锅', { icon: 'draw:pan', at: 'handLeft', size: 130 }],
        naozhong: [
          '闹钟',
          'icon:alarm-clock',
          '响了是头疼，不响我睡得可香',
          { icon: 'alarm-clock', at: 'handLeft', size: 100 },
        ],
      },
    },
  ],
  comes: { '10003': { guiren: -500 } },
  cues: {
    right: { daoshi: 'hao' },
    wrong: { daoshi: 'huai' },
    '15': { ke: true },
    win: { door_open: true, daoshi: 'animation3' },
    win2: { guiren: 'leng' },
    win3: { guiren: 'buzhuang' },
    lose: { door_open: true, daoshi: 'animation4', guiren: { x: -45 } },
    lose2: { daoshi: 'animation5', guiren: 'animation2' },
    shell: { door_open: true, daoshi: 'animation4', guiren: { x: -45 } },
    shell2: { daoshi: 'animation5', guiren: 'animation2' },
  },
  game: {
    office: picture(backdrop('office')),
    door: picture('lift', { stands: [225, -300], size: 250 }),
    door_open: picture(drawProp('lift', { open: 1 }), { stands: [225, -300], size: 250, hidden }),
    pai: picture('banner', { at: [215, 195], size: 250 }, { zi: words('只招人', { letters: 40, color: '#ffffff' }) }),
    xuzhi: picture(
      ground('#fff2b8', { size: [150, 136] }).art!,
      { at: [-296, 120], size: [150, 136] },
      {
        tou: words('进门请', { letters: 30, color: '#c8324a' }, { at: [0, 40] }),
        mao: words('脱帽', { letters: 30 }, { at: [0, 0] }),
        shou: words('摘手套', { letters: 30 }, { at: [0, -40] }),
      },
    ),
    ke: picture('turtleShell', { stands: [-290, -395], size: 150, hidden }),
    guiren: figure(monster, { at: [-130, -395], scale: [-1.06, 1.06] }), // falls away from the priest
    daoshi: figure(priest, { at: [215, -395], scale: 0.94 }),
  },
  boxes: {
    daoshi_box: touched([170, 420], { at: [215, -190] }),
    guike: carried(undefined, { at: [-130, -85], size: [230, 210] }),
  },
});
