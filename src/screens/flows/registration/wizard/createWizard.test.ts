/*
 * Drives createWizard without React, over a list of applying steps that a test can change at will.
 * The tests pass steps and turn pages, then compare the row of pages as text: 'tax [bank]' means
 * that two pages exist and the bank's is on show.
 */
import { createWizard } from './createWizard'

const order = [
  'tax',
  'choose',
  'front',
  'back',
  'passport',
  'selfie',
  'bank',
  'statement',
  'finances',
  'legal',
]

/**
 * getApplying reads the variable anew at each call, so apply changes what the wizard will find
 * without telling it.
 */
const start = (first: string) => {
  let applying = first.split(' ')
  const wizard = createWizard({ order, getApplying: () => applying })
  return {
    ...wizard,
    /** The store changes; the wizard hasn't been drawn yet. */
    apply: (names: string) => {
      applying = names.split(' ')
    },
    // Reports each step as valid and submits it in the same tick, as a step does, and returns the
    // outcomes in order.
    pass: (...names: string[]) =>
      names.map((name) => {
        wizard.report(name, true)
        return wizard.submit(name)
      }),
    /** The pages, with the one on show in brackets. */
    look: () => {
      const { pages, page } = wizard.getWay()
      return pages.map((name) => (name === page ? `[${name}]` : name)).join(' ')
    },
  }
}

test('only an accepted step on show turns the page, and only once', () => {
  const wizard = start('tax bank legal')
  expect(wizard.submit('tax')).toBe('ignored')
  expect(wizard.pass('tax', 'tax', 'legal')).toEqual(['turned', 'ignored', 'ignored'])
  expect(wizard.look()).toBe('tax [bank]')
  expect(wizard.pass('bank', 'legal')).toEqual(['turned', 'finished'])
})

test('pages ahead stay through a look back, until a step before them says false', () => {
  const wizard = start('tax bank finances legal')
  wizard.pass('tax', 'bank')
  wizard.turnTo('tax')
  // There is no page for legal yet, so this turn does nothing.
  wizard.turnTo('legal')
  expect(wizard.look()).toBe('[tax] bank finances')
  wizard.pass('tax')
  expect(wizard.look()).toBe('tax [bank] finances')

  wizard.report('tax', false)
  expect(wizard.look()).toBe('[tax]')
  // The page of finances went with the report before, so this late one is ignored.
  wizard.report('finances', false)
  wizard.pass('tax')
  expect(wizard.look()).toBe('tax [bank]')
  // bank was accepted once, but lost that when its page was dropped.
  expect(wizard.submit('bank')).toBe('ignored')
})

test('no swipe leads past a page that was changed since it was sent, and the pages ahead wait', () => {
  const wizard = start('tax bank finances legal')
  wizard.pass('tax', 'bank')
  wizard.turnTo('bank')
  wizard.edit('bank')
  // "Continue" was pressed on the bank's page, but the platform refused.
  wizard.report('bank', true)
  // A report of true doesn't clear the edit; an accepted submit does. So reach is still bank, and
  // finances lies beyond it.
  wizard.turnTo('finances')
  expect(wizard.look()).toBe('tax [bank] finances')
  wizard.turnTo('tax')
  wizard.pass('tax')
  expect([wizard.look(), wizard.getWay().reach]).toEqual(['tax [bank] finances', 'bank'])

  wizard.pass('bank')
  wizard.turnTo('tax')
  wizard.turnTo('finances')
  expect(wizard.look()).toBe('tax bank [finances]')
})

test('what a step has stored in the same tick decides which page is next', () => {
  const wizard = start('tax choose selfie bank legal')
  // followSteps isn't called here: submit looks up the applying steps by itself before it picks
  // the next one.
  wizard.apply('tax bank legal')
  wizard.pass('tax')
  expect(wizard.look()).toBe('tax [bank]')
})

test('with another document no page inherits the acceptance of the one whose place it takes', () => {
  const wizard = start('choose passport selfie finances legal')
  wizard.pass('choose', 'passport', 'selfie', 'finances')
  wizard.turnTo('choose')
  // The second place now holds front instead of passport, so the pages from there on are dropped
  // with their acceptance, selfie and finances included.
  wizard.apply('choose front back selfie finances legal')
  wizard.pass('choose')
  expect(wizard.look()).toBe('choose [front]')
  expect(wizard.submit('front')).toBe('ignored')
})

test('the step on show stays until it is left, though it no longer applies', () => {
  const wizard = start('bank statement finances')
  wizard.pass('bank')
  wizard.apply('bank finances')
  wizard.followSteps()
  expect([wizard.look(), wizard.getWay().steps]).toEqual([
    'bank [statement]',
    ['bank', 'statement', 'finances'],
  ])
  wizard.pass('statement')
  expect([wizard.look(), wizard.getWay().steps]).toEqual(['bank [finances]', ['bank', 'finances']])
})

test('a step that comes in behind the client is asked before the end', () => {
  const wizard = start('bank finances legal')
  wizard.pass('bank', 'finances')
  wizard.apply('bank statement finances legal')
  wizard.followSteps()
  expect(wizard.look()).toBe('bank [legal]')
  // legal is the last step, yet submit turns back to statement, because that one isn't accepted.
  expect(wizard.pass('legal')).toEqual(['turned'])
  expect(wizard.look()).toBe('bank [statement]')
})
