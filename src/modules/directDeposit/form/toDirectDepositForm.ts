import { templateTs1 } from '@/core/strings/templateTs1';
import '@/components/accountNumbers/strings';
import type { Paper } from './Paper';
import { isPrintable } from './paperText';
import '../strings';

export type FormFacts = {
  name: string;
  /** Which bank holds the account, where that is known. */
  bank?: string;
  routingNumber: string;
  accountNumber: string;
};

const LEFT = 44;
const WIDTH = 524;
const HALF = 250;
const SECOND_COLUMN = LEFT + WIDTH - HALF;

/** The sheet that an employer needs to send someone's pay here; what only the customer knows is left open. */
export function toDirectDepositForm(facts: FormFacts): Paper {
  const { name, bank = '', routingNumber, accountNumber } = facts;
  const paper: Paper = { texts: [], rules: [], boxes: [] };

  const write = (text: string, x: number, y: number, size = 16, isBold = false) =>
    paper.texts.push({ text, x, y, size, isBold });
  const addTitle = (text: string, y: number) => write(text, LEFT, y, 20, true);
  const addField = (label: string, value: string, x: number, y: number, width: number) => {
    write(label, x, y, 14);
    // A name in letters that the sheet's font lacks is better written by hand than wrong.
    if (isPrintable(value)) write(value, x, y + 26, sizeToFit(value, width), true);
    paper.rules.push({ x, y: y + 34, width });
  };

  write(templateTs1('directDepositFormTitle'), LEFT, 74, 32, true);
  write(templateTs1('directDepositFormRequest'), LEFT, 102);

  addTitle(templateTs1('directDepositFormEmployee'), 148);
  addField(templateTs1('directDepositFormName'), name, LEFT, 174, WIDTH);
  addField(templateTs1('directDepositFormEmployer'), '', LEFT, 232, WIDTH);

  addTitle(templateTs1('directDepositFormAccount'), 308);
  addField(templateTs1('directDepositFormBank'), bank, LEFT, 334, HALF);
  const type = templateTs1('directDepositFormChecking');
  addField(templateTs1('directDepositFormType'), type, SECOND_COLUMN, 334, HALF);
  addField(templateTs1('routingNumberHeader'), routingNumber, LEFT, 392, HALF);
  addField(templateTs1('accountNumberHeader'), accountNumber, SECOND_COLUMN, 392, HALF);

  addTitle(templateTs1('directDepositFormAmount'), 468);
  paper.boxes.push({ x: LEFT, y: 483, size: 16 }, { x: LEFT, y: 513, size: 16 });
  write(templateTs1('directDepositFormAll'), LEFT + 26, 497);
  write(templateTs1('directDepositFormPart'), LEFT + 26, 527);
  paper.rules.push({ x: SECOND_COLUMN, y: 529, width: HALF });

  write(templateTs1('directDepositFormConsent'), LEFT, 584);
  write(templateTs1('directDepositFormConsentEnd'), LEFT, 605);
  addField(templateTs1('directDepositFormSignature'), '', LEFT, 660, 330);
  addField(templateTs1('directDepositFormDate'), '', LEFT + 354, 660, WIDTH - 354);
  return paper;
}

/** Bold letters are on average less than 0.6 of their size wide. */
const sizeToFit = (text: string, width: number) =>
  Math.min(20, Math.floor(width / (0.6 * text.length)));
