import { Pod, usePodContext } from 'content/pod';
import { Accordion, AccordionItem } from 'design/markdown/Accordion';
import { elements } from 'helpers/analyticsKeys';

/** Renders the page's legal terms in a collapsible tile. */
export const Legals = () => (
  <Pod podKey=".legal">
    {({ getCurrentPod, getText }) =>
      getCurrentPod() && (
        <AccordionItem
          title={getText().heading}
          text={getText().body}
          analyticsElement={elements.legalTile}
          testID="broadband-prospect-legal-accordian"
        />
      )
    }
  </Pod>
);

/** Renders the sections of the surrounding content pod as collapsible questions and answers. */
export function Questions() {
  const items = usePodContext()
    .helpers.getSections()
    .map(({ key, heading = '', body_text = '', _metadata }) => ({
      uid: _metadata?.uid ?? key,
      title: heading,
      text: body_text,
    }));
  return <Accordion items={items} testID="faq-item" />;
}
