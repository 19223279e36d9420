// Aunt is on the stairs, and the room has to look empty. One cupboard is father's, who hides from the dishes, the other one the cat's, and grandmother sits on whatever is flat.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inTurn } from './turns.scene.ts';

/**
 * Gives the bare word hidden a value to stand for, in the seven carried things, the aunt and the
 * group with the opened cupboard.
 */
const hidden = true;
/**
 * His act at_win2 bears the name of the line win2, his own plea to leave the cupboard doors alone,
 * so both have to keep the same key. The hints before the seven turns are his as well, but have no
 * act here.
 */
const boy = person('boy', {
  mood: 'worried',
  acts: { animation: { motion: 'lookAround', mood: 'worried' }, at_win2: { motion: 'no', mood: 'shocked' } },
});
/**
 * Turns 3 and 6 are the two that end at sofaBox, with the newspaper and the exam paper, hence at_3
 * and at_6. If the turns change places, these numbers have to move along, or she would be pleased
 * over something that went into a cupboard. The view and the game both place her at the very point
 * of the armchair, [170, -330] and [0, -330], so that she sits in it.
 */
const grandmother = person('oldWoman', {
  pose: 'desk',
  mood: 'smug',
  acts: { at_3: { motion: 'idle', mood: 'joy' }, at_6: { motion: 'idle', mood: 'wink' } },
});
/**
 * The bowl in his left hand is the icon of come7, the last thing sent to leftBox, and the aunt
 * speaks of it in win3. Its slot isn't hidden, so the bowl is there wherever he is drawn: in the
 * view, and in the group after_win3, which starts hidden. During the turns only the sign and the
 * slippers stand for him at the left cupboard.
 */
const father = person('father', {
  wears: 'pyjamas',
  mood: 'sleepy',
  slots: { dish: { icon: 'bowl-with-spoon', at: 'handLeft', size: 80 } },
  acts: { animation: { motion: 'still', mood: 'shocked' } },
});
/**
 * Placed at x = 240 like the right cupboard, and well above its foot, so it marks rightBox as the
 * goal for the fish and the yarn. The view leaves it out.
 */
const cat = animal('cat', { mood: 'smug', acts: { animation: { motion: 'idle', mood: 'smug' } } });
/**
 * Placed once, hidden, as after_win, and mirrored by the negative first scale. Her shock belongs
 * to win3, the line about the bowl; for the line win there is no act, only her happy mood.
 */
const aunt = person('woman', {
  wears: 'trenchCoat',
  color: 'red',
  hair: 'bun',
  mood: 'happy',
  acts: { at_win3: { motion: 'still', mood: 'shocked' } },
});
/**
 * The seven things share one spot and start hidden, so they rely on being shown one at a time.
 * come1 to come7 follow the list of turns: come2, the remote, belongs to the second turn, which
 * goes to leftBox. A new turn needs a come with its own number. The type is borrowed from carried,
 * so both accept the same things. Only the remote, at 90, and the pillow, at 150, differ from the
 * usual size.
 */
const thing = (what: Parameters<typeof carried>[0], size = 130) => carried(what, { at: [0, -540], size, hidden });

export default eventScene({
  id: 29572,
  name: '柜门别乱开',
  title: '客人来前把东西藏对地方',
  loses: { at: 3 },
  levelType: '搞笑',
  view: {
    at: [0, -90],
    width: 740,
    of: {
      room: picture(backdrop('livingRoom')),
      cupboard: picture(drawProp('wardrobe', { open: 1 }), { stands: [-200, -290], size: 330 }),
      dad: figure(father, { at: [-200, -275], scale: 0.66 }),
      sofa: picture('armchair', { stands: [170, -330], size: 250 }),
      nai: figure(grandmother, { at: [170, -330], scale: 0.85 }),
    },
  },
  bubbles: {
    ba_talk: { at: [-225, 120], voice: 'man' },
    mao_talk: { at: [150, 240], tail: 'right', voice: 'baby' },
    nai_talk: { at: [20, -20], voice: 'oldWoman' },
    wa_talk: { at: [-215, -330], voice: 'boy' },
    yi_talk: { at: [60, 200], voice: 'woman' },
  },
  ...inTurn(
    [
      {
        to: 'rightBox',
        asks: ['wa_talk', '小鱼干，谁闻着味就叫'],
        tips: '拖动小鱼干到猫的柜子',
        says: ['mao_talk', '喵，柜门关好，谢谢'],
      },
      {
        to: 'leftBox',
        asks: ['wa_talk', '遥控器，球赛还没完呢'],
        tips: '拖动遥控器到爸爸的柜子',
        says: ['ba_talk', '进球了，嘘，我不在'],
      },
      {
        to: 'sofaBox',
        asks: ['wa_talk', '报纸是扁的，坐得住'],
        tips: '拖动报纸到奶奶的沙发',
        says: ['nai_talk', '放这，我坐着呢，谁敢翻'],
      },
      {
        to: 'rightBox',
        asks: ['wa_talk', '毛线团，谁爱追着跑'],
        tips: '拖动毛线团到猫的柜子',
        says: ['mao_talk', '喵，织件毛衣给你'],
      },
      {
        to: 'leftBox',
        asks: ['wa_talk', '枕头，谁在柜子里打呼噜'],
        tips: '拖动枕头到爸爸的柜子',
        says: ['ba_talk', '齐了，明天早上再叫我'],
      },
      {
        to: 'sofaBox',
        asks: ['wa_talk', '我的卷子，九分，得压住'],
        tips: '拖动卷子到奶奶的沙发',
        says: ['nai_talk', '坐死了，神仙也看不见'],
      },
      {
        to: 'leftBox',
        asks: ['wa_talk', '没洗的碗，该谁洗的归谁'],
        tips: '拖动脏碗到爸爸的柜子',
        says: ['ba_talk', '我躲的就是它，它咋进来了'],
      },
    ],
    {
      start: ['wa_talk', '小姨上楼了，谁的东西谁藏好'],
      start2: ['ba_talk', '先说好，我不在家，我在柜子里'],
      miss_leftBox: ['ba_talk', '这不是我的，别往我身上扔'],
      miss_rightBox: ['mao_talk', '喵，这个不好玩'],
      miss_sofaBox: ['nai_talk', '哎哟，这个硌得慌'],
      lose: ['wa_talk', '完了，柜门撑开了'],
      win: ['yi_talk', '真干净，我把外套挂柜子里'],
      win2: ['wa_talk', '小姨，柜门别乱开'],
      win3: ['yi_talk', '姐夫，你抱着碗睡得挺香'],
    },
  ),
  game: {
    room: picture(backdrop('livingRoom')),
    leftCupboard: picture('wardrobe', { stands: [-240, -250], size: 235 }),
    rightCupboard: picture('wardrobe', { stands: [240, -250], size: 235 }),
    dadSign: words('爸爸', { letters: 34, color: '#ffffff', rim: '#4a3558' }, { at: [-240, -30] }),
    foot: picture('slippers', { at: [-240, -255], size: 100 }),
    after_win3: group(
      {
        open: picture(drawProp('wardrobe', { open: 1 }), { stands: [-240, -250], size: 235 }),
        dad: figure(father, { at: [-240, -250], scale: 0.66 }),
      },
      { hidden },
    ),
    catSk: figure(cat, { at: [240, 96], scale: 0.45 }),
    sofa: picture('armchair', { stands: [0, -330], size: 230 }),
    nai: figure(grandmother, { at: [0, -330], scale: 0.85 }),
    leftBox: touched([220, 420], { at: [-240, -60] }),
    rightBox: touched([220, 420], { at: [240, -60] }),
    sofaBox: touched([220, 320], { at: [0, -180] }),
    after_win: figure(aunt, { at: [90, -380], scale: [-0.95, 0.95], hidden }),
    wa: figure(boy, { at: [-240, -700], scale: 0.8 }),
    come1: thing('icon:fish'),
    come2: thing('remote', 90),
    come3: thing('icon:rolled-up-newspaper'),
    come4: thing('icon:yarn'),
    come5: thing('pillow', 150),
    come6: thing('exerciseBook'),
    come7: thing('icon:bowl-with-spoon'),
  },
});
