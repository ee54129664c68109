/** Lets a page tell the app how it ended, with `report`, and what its buttons do, with `on`. */
export const reportOutcome = `
  const query = new URLSearchParams(location.hash.slice(1));
  const returnTo = query.get('return-to');
  const report = (outcome) => {
    const text = JSON.stringify(outcome);
    if (returnTo) location.href = returnTo + '?outcome=' + encodeURIComponent(text);
    else parent.postMessage(text, '*');
  };
  const on = (id, action) => document.getElementById(id).addEventListener('click', action);
  addEventListener('keydown', ({ key }) => key === 'Escape' && document.getElementById('cancel').click());
`;
