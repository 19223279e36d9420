// A company hires people only, and a priest at the door looks for monsters. Whoever is tired enough is let in.

import { oval } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { poly } from '../../../art/things/forms.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, touched } from './makeOver.scene.ts';

const hidden = true;
/** White ones are only seen in a mouth. */
const fangs = drawing(
  () =>
    oval(0, 0, 60, 38, '#c8324a') + poly('-40,-26 -14,-34 -26,16', '#ffffff') + poly('40,-26 14,-34 26,16', '#ffffff'),
);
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
    kan: { motion: 'idle', mood: 'happy' },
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
    fu: { icon: 'draw:talisman', at: 'handLeft', size: 110, hidden },
  },
  acts: {
    animation2: { motion: 'lookAround', mood: 'bored' },
    hao: { motion: 'nod', mood: 'happy' },
    huai: { motion: 'no', mood: 'angry' },
    animation3: { motion: 'wave', mood: 'happy' },
    animation4: { motion: 'laugh', mood: 'smug' },
    animation5: { motion: 'attack', mood: 'angry', shows: ['fu'], hides: ['jing'] },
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
        hudiejie: [
          '蝴蝶结',
          'icon:ribbon',
          '角还在，就是更有礼貌了',
          [{ look: 'devilHornsHat' }, { look: 'bowHat', color: 'red' }],
        ],
      },
    },
    {
      asks: '第二条，人从来没睡醒过',
      cards: {
        aoye: ['熬夜', 'icon:crescent-moon', '熬了一宿，果然像个人了', { look: 'eyeBags' }],
        saihong: ['腮红', 'compact', '气色这么好，一看就没上过班', { look: 'makeup' }],
        liaoya: ['獠牙', fangs, '我一笑，保洁阿姨报警了', { look: 'fangs' }],
      },
    },
    {
      asks: '第三条，人的爪子得剪',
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
        xieqian: ['蟹钳', 'icon:crab', '打字费劲，剪彩挺方便', { icon: 'crab', at: 'handLeft', size: 110 }],
      },
    },
    {
      asks: '第四条，人的脚不能太舒服',
      cards: {
        pixie: ['皮鞋', 'icon:mans-shoe', '磨脚，难怪人都不爱上班', { shoes: 'loafers', color: 'brown' }],
        huaxie: [
          '旱冰鞋',
          'icon:roller-skate',
          '停不下来，直接滑到老板面前',
          [
            { icon: 'roller-skate', at: 'feet', size: 76, dx: -34 },
            { icon: 'roller-skate', at: 'feet', size: 76, dx: 34 },
          ],
        ],
        wazi: ['袜子', 'icon:socks', '走一圈，地都替人拖了', { shoes: 'slippers', color: 'white' }],
      },
    },
    {
      asks: '第五条，人穿衬衫，背上不背壳',
      tips: '拖开背上的龟壳，选衬衫',
      after: [15],
      hides: ['yaoqun'],
      cards: {
        chenshan: [
          '衬衫',
          outfit('top', { color: 'sky', sleeve: 'long', collar: 'white', tie: 'navy' }),
          '勒得喘不过气，这下对味了',
          { wear: 'police', color: 'sky' },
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
        jigen: ['几根头发', byItself(FEW), '就这几根，得省着用到退休', FEW],
        baozha: [
          '爆炸头',
          byItself({ hair: 'curly', color: 'black' }),
          '这么多，一看就没交过房租',
          { hair: 'curly', color: 'black' },
        ],
        tuoba: ['拖把', 'mop', '一低头，保洁阿姨来抢', { hair: 'long', color: 'grey' }],
      },
    },
    {
      asks: '最后一条，人有个宝贝，一响就头疼',
      cards: {
        shouji: ['手机', 'phone', '放不下来，它是不是会法术', { icon: 'mobile-phone', at: 'handLeft', size: 90 }],
        guo: ['铁锅', 'pan', '人上班是背锅，不是拿锅', { icon: 'draw:pan', at: 'handLeft', size: 130 }],
        jian: ['宝剑', 'sword', '人也想带，保安不让', { icon: 'draw:sword', at: 'handLeft', size: 190 }],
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
    lose: { door_open: true, daoshi: 'animation4' },
    lose2: { daoshi: 'animation5', guiren: 'animation2' },
    shell: { door_open: true, daoshi: 'animation4' },
    shell2: { daoshi: 'animation5', guiren: 'animation2' },
  },
  game: {
    office: picture(backdrop('office')),
    door: picture('lift', { stands: [225, -300], size: 250 }),
    door_open: picture(drawProp('lift', { open: 1 }), { stands: [225, -300], size: 250, hidden }),
    pai: picture('banner', { at: [215, 195], size: 250 }, { zi: words('只招人', { letters: 40, color: '#ffffff' }) }),
    guiren: figure(monster, { at: [-130, -395], scale: 1.06 }),
    daoshi: figure(priest, { at: [215, -395], scale: 0.94 }),
    ke: picture('turtleShell', { stands: [-290, -395], size: 150, hidden }),
  },
  boxes: {
    daoshi_box: touched([170, 420], { at: [215, -190] }),
    guike: carried(undefined, { at: [-130, -120], size: [230, 200], inHand: 'turtleShell' }),
  },
});
