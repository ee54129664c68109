/*
 * Holds the picked icon and colour while a goal is being made, and shows them in a preview, a
 * picker and a footer that the caller draws. One pick updates all three in the same render.
 */
import { type ReactNode, useState } from 'react';
import { ColorData, IconData } from '@/components/accountIcons/GoalIcon';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GoalDescription } from '../routes';
import { GoalIconPicker } from './GoalIconPicker';
import { GoalPreview } from './GoalPreview';
import './strings';

interface GoalIconPageProps {
  pocketName: string;
  /** The way on, with what is picked. */
  renderFooter: (goal: GoalDescription) => ReactNode;
}

/** Gives the goal that is being made a picture. */
export function GoalIconPage({ pocketName, renderFooter }: GoalIconPageProps) {
  // Both picks are places in IconData and ColorData, not ids, and start at the first entry, so the
  // goal has a picture even if nothing is pressed.
  const [pocketIcon, setPocketIcon] = useState(0);
  const [pocketColor, setPocketColor] = useState(0);
  // Built anew on each render, so the footer's button acts on the latest picks.
  const goal = { pocketName, pocketIcon, pocketColor };
  return (
    <QuestionPage
      title={templateTs1('createSaveGoalIconHeader')}
      footer={renderFooter(goal)}
      testID="goal-icon-screen"
    >
      <GoalPreview {...goal} />
      <GoalIconPicker
        iconData={IconData}
        colorData={ColorData}
        selectedIcon={pocketIcon}
        selectedColor={pocketColor}
        onSelectIcon={setPocketIcon}
        onSelectColor={setPocketColor}
        testID="goal-icon-picker"
      />
    </QuestionPage>
  );
}
